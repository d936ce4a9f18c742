namespace Tarvenor.Ui.Data.Maps;

/// An enemy who waits in a dungeon with an army.
public readonly record struct ApostateData(long Id, int Level, string Name, string Icon);
