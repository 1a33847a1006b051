import SparkMD5 from 'spark-md5';

/** Password of the accounts that the client registers by itself. */
const defaultAccountPassword = import.meta.env.VORLANE_DEFAULT_ACCOUNT_PASSWORD;

/** What is sent and kept in place of a password. */
export function digestOf(password: string): string {
  return SparkMD5.hash(password);
}

export const defaultDigest = digestOf(defaultAccountPassword);
