import {
  communityCategory,
  communityComment,
  communityPost,
  communityUser,
  type ReactionRequest,
} from '@/domain/records/content';
import type { Num } from '@/domain/records/envelope';
import { anything, list, record, withData } from '@/domain/records/shape';
import type { Token } from '@/domain/records/token';

import { endpoints } from './endpoints';
import { bearerHeaders, get, jsonHeaders, path, post, upload } from './request';

// The community has its own bearer token: `authLogin` gives it, all other calls take it.

const postPage = record({ data: list(communityPost) });

export const authLogin = (credentials: { phone?: Num; country_code: string; name?: string }) =>
  post(endpoints.AuthLogin, jsonHeaders, credentials).then(withData(anything, communityUser.fields));

export const getCommunityCatagories = (token: Token) =>
  get(endpoints.getcommunitycategories, bearerHeaders(token)).then(
    withData(anything, { categories: list(communityCategory) }),
  );

export const getAllPost = (token: Token, page: number) =>
  get(`${endpoints.getallpost}?page=${page}`, bearerHeaders(token)).then(withData(postPage));

export const getPostCatagories = (category_key: Num, token: Token, page: number) =>
  get(`${path(endpoints.getpostcatagories, category_key)}?page=${page}`, bearerHeaders(token)).then(
    withData(postPage),
  );

/** The posts of one member; everybody may read them. */
export const getYourPost = (user_key: Num, page: number) =>
  get(`${path(endpoints.getyourpost, user_key)}?page=${page}`, jsonHeaders).then(withData(postPage));

export const getPostComment = (post_key: Num, token: Token, page: number) =>
  get(`${path(endpoints.showcommet, post_key, 'comments')}?page=${page}`, bearerHeaders(token)).then(
    withData(list(communityComment)),
  );

export const addComment = (token: Token, comment: { content: string; post_key: Num }) =>
  post(endpoints.addcomment, bearerHeaders(token), comment);

/** 200 and 202 are both a success. */
export const addlike = (token: Token, like: ReactionRequest) =>
  post(endpoints.addReactions, bearerHeaders(token), like);

/** 201 is the success. The form has `image_path`, `category_key` and `content`. */
export const addPost = (form: FormData, token: Token) => upload(endpoints.addpost, token, form);

/** The key in the path tells a deletion from a new post, which goes to the same address. */
export const delPost = (post_key: Num, token: Token) =>
  post(path(endpoints.getyourpostdelete, post_key), bearerHeaders(token));
