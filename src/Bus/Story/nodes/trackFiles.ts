import { loader } from '#engine';
import type { StoryTrack, TrackFile } from '#src/Its/StoryFile';

const folder = 'gameConfigs/story/';

export const storyPath = (name: string): string => `${folder}${name}.json`;
export const objectTracks = storyPath('ObjTrackData');
export const cameraTracks = storyPath('CameraTrackData');

/** A track by its name; nothing when there is none, or its file was not loaded. */
export const findTrack = (file: string, name: string): StoryTrack | undefined =>
  loader.get<TrackFile>(file)?.[name];
