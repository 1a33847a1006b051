import { Reply } from '#src/Bus/Social/Reply';
import { needCompany } from '../../common/company';
import { findPlayers } from '../../common/findPlayers';
import { socialOf } from '../../common/social';
import type { Feature } from '../../game/Feature';
import { accept, acceptAll, applyTo, block, forget, separate, unblock } from './friendship';
import { listApplications, listBlocked, listContacts, listFriends, listPlayers } from './lists';
import { recommend } from './recommend';
import { dropContact, openTalk, speak } from './talks';

/** People near his level whom somebody who looks for friends should find awake. */
const company = 3;

/** Whom players know: friends, blocked players, and what two of them tell each other. */
export default {
  opens: { 392006: [10360002, 10360005, 10360006, 10360015] },
  handlers: {
    10360002: ({ role_id }, client) => {
      applyTo(client, role_id);
      return {};
    },
    10360004: (_, { game, player }) => ({ apply_info_list: listApplications(game, player) }),
    10360005: ({ flag, role_id }, client) => {
      if (flag === Reply.accept) accept(client, role_id);
      else forget(client.player, role_id);
      return { role_id };
    },
    10360006: (_, client) => {
      const flag = Number(acceptAll(client));
      return { role_info_list: listApplications(client.game, client.player), flag };
    },
    10360007: (_, { player }) => {
      socialOf(player).applications = [];
      return {};
    },
    10360011: (_, { game, player }) => listFriends(game, player),
    10360012: ({ role_id }, client) => {
      separate(client, role_id);
      return {};
    },
    10360001: ({ role_nickname }, { game, player }) => ({
      search_info_list: findPlayers(game, player.server_id, role_nickname),
    }),
    10360019: (_, client) => {
      needCompany(client, company);
      return { search_info_list: listPlayers(client.game, recommend(client)) };
    },

    10360003: ({ role_id }, client) => {
      block(client, role_id);
      return listBlocked(client.game, client.player);
    },
    10360008: (_, { game, player }) => listBlocked(game, player),
    10360009: ({ role_id }, { player }) => {
      unblock(player, role_id);
      return {};
    },
    10360010: (_, { player }) => {
      socialOf(player).blocked = [];
      return {};
    },

    10360013: (_, { game, player }) => listContacts(game, player),
    10360014: ({ role_id }, client) => openTalk(client, role_id),
    10360015: ({ role_id, msg }, client) => {
      speak(client, role_id, msg);
      return {};
    },
    10360016: ({ role_id }, client) => {
      dropContact(client, role_id);
      return listContacts(client.game, client.player);
    },
  },
} satisfies Feature;
