-- What server.db held in version 1.1.0 of the game, before its steps were counted.
CREATE TABLE accounts (
    id TEXT PRIMARY KEY, key TEXT NOT NULL UNIQUE, name TEXT NOT NULL, salt BLOB NOT NULL, rounds INTEGER NOT NULL, hash BLOB NOT NULL);
INSERT INTO accounts VALUES('6ca11e7037299f56f92f5a67ccd9ba35','ANA','Ana',X'c9405b85b3a4ea48dd623bc1f7f0e1f3',210000,X'1f27284372a0abcb23d29ca576e67f135e506631f899049184fc523905e7c403490ab18c5235f0a9defa097686f50816576abaf6bec2a8a6ff2c8cc61aa9a962');
CREATE TABLE daily_scores (
    player TEXT NOT NULL, score INTEGER NOT NULL, reached INTEGER NOT NULL, name TEXT NOT NULL, avatar INTEGER NOT NULL,
    avatar_url TEXT NOT NULL, frame INTEGER NOT NULL, background INTEGER NOT NULL, day TEXT NOT NULL, PRIMARY KEY (player, day));
INSERT INTO daily_scores VALUES('617497332',4321,1798441374790,'Ann',999,'',0,0,'20261227');
CREATE TABLE daily_fields (day TEXT PRIMARY KEY, weak INTEGER NOT NULL, middling INTEGER NOT NULL, best INTEGER NOT NULL);
INSERT INTO daily_fields VALUES('20261227',458,587,1319);
CREATE TABLE daily_counts (day TEXT, score INTEGER, players INTEGER NOT NULL, PRIMARY KEY (day, score)) WITHOUT ROWID;
INSERT INTO daily_counts VALUES('20261227',4321,1);
CREATE TABLE players (id TEXT PRIMARY KEY, device TEXT NOT NULL UNIQUE);
INSERT INTO players VALUES('617497332','Zoe''s device');
CREATE TABLE profiles (player TEXT PRIMARY KEY, card TEXT NOT NULL, words TEXT NOT NULL);
INSERT INTO profiles VALUES('617497332','{"name":"Zoe"}','{}');
CREATE TABLE secrets (name TEXT PRIMARY KEY, value BLOB NOT NULL);
INSERT INTO secrets VALUES('tokens',X'281509c4717658b43fb5ae141f97e8ea55d23dc6228ea63acffba0b5146b6c95');
CREATE TABLE passes (hash BLOB PRIMARY KEY, kind TEXT NOT NULL, owner TEXT NOT NULL, until INTEGER NOT NULL);
INSERT INTO passes VALUES(X'674bdb2b621c7e0ab9ce52be74c6ecc6f9ab77721cbb05abff5ea4e6a818d821','access','6ca11e7037299f56f92f5a67ccd9ba35',1803625374);
INSERT INTO passes VALUES(X'adbf195da45d7f461337b23e008b5530b06d729c3c7bb3733b220dd1d8706542','PUT /files/copy/','617497332',1798441974);
CREATE INDEX daily_order ON daily_scores (day, score DESC, reached);
CREATE TRIGGER daily_enter AFTER INSERT ON daily_scores BEGIN
    INSERT INTO daily_counts VALUES (new.day, new.score, 1) ON CONFLICT DO UPDATE SET players = players + 1;
END;
CREATE TRIGGER daily_leave AFTER DELETE ON daily_scores BEGIN
    UPDATE daily_counts SET players = players - 1 WHERE (day, score) = (old.day, old.score);
END;
CREATE TRIGGER daily_rise AFTER UPDATE OF score ON daily_scores BEGIN
    UPDATE daily_counts SET players = players - 1 WHERE (day, score) = (old.day, old.score);
    INSERT INTO daily_counts VALUES (new.day, new.score, 1) ON CONFLICT DO UPDATE SET players = players + 1;
END;
CREATE INDEX passes_by_end ON passes (until);
