/*
 * Holds the GLSL programs that place and colour effects on the graphics card. The particle program
 * finds a particle's latest birth from its number and `u_Now`, then draws its chances from a state
 * made of seed, number and round of birth; each call of `chance` moves that state on, so a call
 * added in between changes all later draws. Dead particles put all corners on one point outside
 * the view. The trail program bends a band along the places in `u_Path`. Both end in `show`, which
 * sets the position and the colour, and the fragment program mixes that colour with the tile.
 */
import { fragmentHeader, vertexHeader } from '../materials/shaderHeader';

/** Where the emitter was at a moment; the list begins with the present. */
const path = `
uniform vec4 u_Path[32];
vec3 placeAt(float time) {
  for (int i = 1; i < 32; i++) {
    vec4 later = u_Path[i - 1];
    vec4 earlier = u_Path[i];
    if (time >= earlier.w) return mix(earlier.xyz, later.xyz, (time - earlier.w) / max(later.w - earlier.w, 1e-4));
  }
  return u_Path[31].xyz;
}
`;

/** Size and colour at a share of the life; the tile of the effect sheet; fog takes effects away. */
const look = `
uniform float u_Now;
uniform vec2 u_Size[8];
uniform vec4 u_Tint[8];
uniform float u_TintAt[8];
uniform vec4 u_Tile;
varying vec2 v_Texcoord;
varying vec4 v_Color;

float sizeAt(float share) {
  for (int i = 1; i < 8; i++) {
    vec2 from = u_Size[i - 1];
    vec2 to = u_Size[i];
    if (share <= to.x) return mix(from.y, to.y, clamp((share - from.x) / max(to.x - from.x, 1e-4), 0.0, 1.0));
  }
  return u_Size[7].y;
}
vec4 tintAt(float share) {
  for (int i = 1; i < 8; i++) {
    float from = u_TintAt[i - 1];
    float to = u_TintAt[i];
    if (share <= to) return mix(u_Tint[i - 1], u_Tint[i], clamp((share - from) / max(to - from, 1e-4), 0.0, 1.0));
  }
  return u_Tint[7];
}
/** Ends a corner whose place is known in view space. What is less than \`reach\` before it doesn't cover it. */
void show(vec3 place, float share, float reach) {
  gl_Position = u_Projection * vec4(place, 1.0);
  vec4 nearer = u_Projection * vec4(place + vec3(0.0, 0.0, reach), 1.0);
  gl_Position.z = nearer.z / nearer.w * gl_Position.w;
  v_Color = tintAt(share);
  v_Color.a *= u_NodeAlpha * (1.0 - clamp((length(place) - u_FogStart) / u_FogRange, 0.0, 1.0));
}
`;

/**
 * Both vertex programs begin with this text, since GLSL wants functions declared before their use;
 * `vertexHeader` goes first because `look` uses `u_Projection`, `u_NodeAlpha` and the fog values
 * without declaring them. The array lengths 8 and 32 must agree with `keys` in plan.ts and
 * `moments` in Path.ts. `sizeAt` and `tintAt` mix the first pair of keys whose end isn't passed:
 * with red at 0 and blue at 1, a share of 0.25 gives three quarters red. Beyond the last key they
 * return entry 7, which the padding makes a copy of that key.
 */
const header = vertexHeader({}) + look + path;

/** A particle's course follows from its number and the time, so nothing is kept for it. */
export const particleVertex = `${header}
attribute float number;
uniform uint u_Seed;
uniform vec2 u_Life;
uniform vec4 u_Births;
uniform vec3 u_Run;
uniform int u_Shape;
uniform vec3 u_Extent;
uniform vec2 u_Speed;
uniform vec2 u_Forces;
uniform vec2 u_Turn;
uniform int u_Face;
uniform bool u_World;
uniform vec2 u_Frames;

uint state;
/** The next of this particle's chances, 0 to 1. */
float chance() {
  state = state * 747796405u + 2891336453u;
  uint word = ((state >> ((state >> 28u) + 4u)) ^ state) * 277803737u;
  return float((word >> 22u) ^ word) / 4294967295.0;
}
float between(vec2 range) { return mix(range.x, range.y, chance()); }

/** Where it is born and where it goes, in the emitter's own space. */
void start(out vec3 place, out vec3 way) {
  float angle = chance() * 6.2831853;
  vec3 ring = vec3(cos(angle), 0.0, sin(angle));
  float height = chance() * 2.0 - 1.0;
  vec3 ball = ring * sqrt(1.0 - height * height) + vec3(0.0, height, 0.0);
  float within = chance();
  vec3 disc = ring * sqrt(within);
  place = vec3(0.0);
  way = vec3(0.0, 1.0, 0.0);
  if (u_Shape == 0) way = ball;
  else if (u_Shape == 1) { place = u_Extent * (ring + vec3(0.0, height, 0.0)); way = ring; }
  else if (u_Shape == 2) place = u_Extent * (disc + vec3(0.0, height, 0.0));
  else if (u_Shape == 3) { place = u_Extent * ball * pow(within, 1.0 / 3.0); way = ball; }
  else if (u_Shape == 4) place = u_Extent * vec3(chance() * 2.0 - 1.0, height, chance() * 2.0 - 1.0);
  else {
    place = disc * u_Extent.x;
    way = normalize(disc * (u_Extent.z - u_Extent.x) + vec3(0.0, max(u_Extent.y, 1e-4), 0.0));
  }
}

vec2 turned(vec2 point, float angle) {
  return vec2(point.x * cos(angle) - point.y * sin(angle), point.x * sin(angle) + point.y * cos(angle));
}

void main() {
  // those that stream come first, then those of the bursts; each is born again after its own period
  float streaming = u_Births.x;
  float burst = u_Births.z;
  bool streams = number < streaming;
  float first = streams ? number / u_Births.y : floor((number - streaming) / burst) * u_Run.x;
  float period = streams ? streaming / u_Births.y : u_Births.w * u_Run.x;
  float time = u_Now - u_Run.z;
  float turnOfBirth = floor((time - first) / period);
  float born = first + turnOfBirth * period;
  float age = time - born;
  state = u_Seed + uint(number) * 9781u + uint(max(turnOfBirth, 0.0)) * 6271u;
  float life = between(u_Life);
  bool loops = u_Run.y > 0.5;
  bool wanted = loops || (born < u_Run.x && (streams || turnOfBirth < 0.5));
  bool alive = wanted && turnOfBirth >= 0.0 && age < life;
  if (!alive) {
    gl_Position = vec4(2.0, 2.0, 2.0, 1.0);
    return;
  }
  float share = age / life;
  vec3 place;
  vec3 way;
  start(place, way);
  float speed = between(u_Speed);
  float drag = u_Forces.y;
  place += way * speed * (drag > 0.0 ? (1.0 - exp(-drag * age)) / drag : age);
  vec3 velocity = way * speed * exp(-drag * age);

  mat3 turn = mat3(u_WorldMat);
  float unit = length(turn[1]);
  vec3 origin = u_World ? placeAt(u_Now - age) : u_WorldMat[3].xyz;
  vec3 world = origin + turn * place - vec3(0.0, u_Forces.x * age * age / 2.0 * unit, 0.0);
  velocity = turn * velocity - vec3(0.0, u_Forces.x * age * unit, 0.0);

  float angle = u_Turn == vec2(0.0) ? 0.0 : radians(between(u_Turn)) * age + chance() * 6.2831853;
  float size = sizeAt(share) * unit;
  vec2 corner = position.xy * vec2(u_Frames.y, 1.0) * size;
  vec3 seen;
  if (u_Face == 3) {
    vec3 axis = normalize(vec3(chance(), chance(), chance()) + 0.01);
    vec3 own = position * cos(angle) + cross(axis, position) * sin(angle)
      + axis * dot(axis, position) * (1.0 - cos(angle));
    seen = (u_View * vec4(world + turn * own * size / unit, 1.0)).xyz;
  } else if (u_Face == 1) {
    vec2 lying = turned(corner, angle);
    seen = (u_View * vec4(world + vec3(lying.x, 0.0, -lying.y), 1.0)).xyz;
  } else {
    seen = (u_View * vec4(world, 1.0)).xyz;
    vec2 along = (u_View * vec4(velocity, 0.0)).xy;
    if (u_Face == 2 && length(along) > 1e-4) {
      along = normalize(along);
      seen.xy += corner.y * along + corner.x * vec2(along.y, -along.x);
    } else seen.xy += turned(corner, angle);
  }
  float frame = min(floor(share * u_Frames.x), u_Frames.x - 1.0);
  v_Texcoord = u_Tile.xy + u_Tile.zw * vec2((uv.x + frame) / u_Frames.x, uv.y);
  // a picture that faces the viewer would be cut by the ground and by the body that it comes from
  show(seen, share, u_Face == 0 || u_Face == 2 ? size * 0.65 : 0.0);
}`;

/** A band from where the emitter is to where it was; \`position\` holds side and step. */
export const trailVertex = `${header}
uniform vec2 u_Life;
void main() {
  float share = position.y;
  float time = u_Now - share * u_Life.y;
  vec3 place = placeAt(time);
  vec3 along = placeAt(time + 0.02) - placeAt(time - 0.02);
  vec3 seen = (u_View * vec4(place, 1.0)).xyz;
  vec2 way = (u_View * vec4(along, 0.0)).xy;
  float width = sizeAt(share) * length(u_WorldMat[1].xyz);
  if (length(way) > 1e-5) seen.xy += position.x * width * normalize(vec2(-way.y, way.x));
  v_Texcoord = u_Tile.xy + u_Tile.zw * vec2(position.x + 0.5, share);
  show(seen, share, 0.0);
}`;

/** Black parts of a tile have the particle's colour, white ones stay white. */
export const effectFragment = `${fragmentHeader}
uniform sampler2D u_MainTex;
varying vec2 v_Texcoord;
varying vec4 v_Color;
void main() {
  vec4 tile = texture2D(u_MainTex, v_Texcoord);
  gl_FragColor = vec4(mix(v_Color.rgb, vec3(1.0), tile.rgb), tile.a * v_Color.a);
}`;
