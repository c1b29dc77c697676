/*
 * Stands in for SQLite with two maps kept in `phone`, so the texts outlive the app. A statement
 * gets its SQL from `prepareAsync` and recognises it by its first words when it runs. Connections
 * to the same path share one table and, through `writer`, one lock.
 */
import { phone } from './phone';

const { SharedObject } = globalThis.expo;

type Row = (string | number)[];

/** Who writes within a transaction keeps all other connections from writing. */
let writer: NativeDatabase | null = null;

class NativeDatabase extends SharedObject {
  isInTransaction = false;
  constructor(readonly path: string) {
    super();
  }
  get table() {
    // Looked up at each use, because a new phone brings new maps.
    return this.path.endsWith('ExpoSQLiteStorage') ? phone.storedTexts : phone.textsOfServices;
  }
  async initAsync() {}
  async closeAsync() {}
  async execAsync(sql: string) {
    if (sql === 'BEGIN') this.isInTransaction = true;
    if (sql !== 'COMMIT' && sql !== 'ROLLBACK') return;
    this.isInTransaction = false;
    // Only the connection that holds the lock gives it up.
    if (writer === this) writer = null;
  }
  async prepareAsync(statement: NativeStatement, sql: string) {
    statement.sql = sql;
  }
}

class NativeStatement extends SharedObject {
  sql = '';
  rows: Row[] = [];
  async runAsync(database: NativeDatabase, { 0: key = '', 1: value = '' }: Record<number, string>) {
    const { table } = database;
    if (/^(INSERT|DELETE)/.test(this.sql)) {
      // Nobody sets a busy timeout after `sqlite3_open` (NativeDatabaseBinding.cpp, SQLiteModule.swift).
      if (writer && writer !== database && writer.path === database.path) throw new Error('database is locked');
      // Outside a transaction a write is over at once and holds no lock.
      if (database.isInTransaction) writer = database;
      if (this.sql.startsWith('INSERT')) table.set(key, value);
      else table.delete(key);
    }
    this.rows = [];
    if (this.sql.startsWith('SELECT value')) this.rows = table.has(key) ? [[table.get(key)!]] : [];
    if (this.sql.startsWith('SELECT key')) this.rows = [...table.keys()].map((name) => [name]);
    // The first row leaves with this result; `stepAsync` and `getAllAsync` give only those after
    // it.
    return { changes: 1, lastInsertRowId: 1, firstRowValues: this.rows.shift() ?? [] };
  }
  stepAsync = async () => this.rows.shift() ?? null;
  getAllAsync = async () => this.rows;
  getColumnNamesAsync = async () => [this.sql.split(' ')[1]];
  async resetAsync() {}
  async finalizeAsync() {}
}

/** As much of expo-sqlite as its key-value store uses (src/Storage.ts). */
export const ExpoSQLite = {
  NativeDatabase,
  NativeStatement,
  defaultDatabaseDirectory: '/',
  async ensureDatabasePathExistsAsync() {},
};
