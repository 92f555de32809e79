/*
 * Links two users as partners through invitations kept in world.invitations. An invitation is
 * found from either end: by the key of its sender, or by the mobile number it went to, so it can
 * wait for somebody who has no account yet. It starts as Pending; accepting makes it Completed,
 * while cancelling or declining takes it out of the array. The same records feed partnerFields,
 * which tells a user of her link and of open requests in both directions.
 */
import type { Sent } from '@/domain/records/shape';
import type { PartnerRequest, UserInfo } from '@/domain/records/user';

import { digits, done, member, refuse, text } from '../call';
import { newKey } from '../keys';
import type { User } from '../user';
import { userByMobile, type Invitation, type World } from '../world';

const sentBy = (world: World, user: User) => world.invitations.find(({ from }) => from === user.key);
/**
 * Several people can invite the same number. New invitations go to the end of the array, so the
 * oldest one is answered first and the next shows up only once that one is removed.
 */
const sentTo = (world: World, user: User) => world.invitations.find(({ mobile }) => mobile === user.mobile);

/** What the user information tells of her partner. */
export function partnerFields(world: World, user: User) {
  const own = sentBy(world, user);
  const received = sentTo(world, user);
  const sender = received && world.users.get(received.from);
  // Her own invitation is looked at first, so it wins if both are Completed. Comparing with own
  // below then decides whose name and number describe the partner.
  const linked = [own, received].find((invitation) => invitation?.status === 'Completed');
  const asRequest = (invitation: Invitation, name: string, mobile: string): PartnerRequest => ({
    key: invitation.key,
    full_name: name,
    mobile_number: mobile,
    status: invitation.status,
  });
  return {
    partnerInfo: !linked
      ? ''
      : linked === own
        ? { full_name: own.name, email: '', mobile_number: own.mobile, status: 'Completed' }
        : {
            full_name: sender?.name,
            email: sender?.email,
            mobile_number: sender?.mobile,
            status: 'Completed',
          },
    myRequest: own?.status === 'Pending' ? asRequest(own, own.name, own.mobile) : '',
    request_received:
      received?.status === 'Pending' && sender ? asRequest(received, sender.name, sender.mobile) : '',
  } satisfies Sent<UserInfo>;
}

export function invite(world: World, user: User, mobile: string, name: string) {
  if (mobile === user.mobile) return refuse('This is your own number');
  // The status does not matter here: a Completed invitation blocks a new one just as a Pending one
  // does.
  if (sentBy(world, user)) return refuse('You have already invited your partner');
  world.invitations.push({ key: newKey('request'), from: user.key, mobile, name, status: 'Pending' });
  return done('Your invitation is on its way');
}

export const partnerRoutes = {
  send_partner_request_api: member((user, { world, body }) => {
    const mobile = digits(body.mobile_number);
    const known = userByMobile(world, mobile);
    // A number with an account takes its name from there. For an unknown number nothing is stored
    // yet; the name has to come through save_partner_api.
    return known
      ? invite(world, user, mobile, known.name)
      : { ...done('Please tell us the name'), is_new_patner: 1 };
  }),

  save_partner_api: member((user, { world, body }) =>
    text(body.full_name)
      ? invite(world, user, digits(body.mobile_number), text(body.full_name))
      : refuse('Please enter the name'),
  ),

  cancel_request: member((user, { world, rest }) => {
    // Both key and sender must match, so the receiver cannot withdraw it. A Completed invitation
    // can be removed this way too, which ends the link.
    const at = world.invitations.findIndex(({ key, from }) => key === rest[0] && from === user.key);
    if (at < 0) return refuse('This invitation no longer exists');
    world.invitations.splice(at, 1);
    return done('Your invitation is withdrawn');
  }),

  accept_reject_request_api: member((user, { world, body }) => {
    const received = sentTo(world, user);
    if (!received || received.key !== text(body.key)) return refuse('This invitation no longer exists');
    if (body.status === 'Completed') {
      received.status = 'Completed';
      return done('You now follow the course together');
    }
    // Any status other than Completed counts as declining.
    world.invitations.splice(world.invitations.indexOf(received), 1);
    return done('You have declined the invitation');
  }),
};
