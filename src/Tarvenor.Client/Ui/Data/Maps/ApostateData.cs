namespace Tarvenor.Ui.Data.Maps;

/// <summary>An enemy who waits in a dungeon with an army.</summary>
public readonly record struct ApostateData(long Id, int Level, string Name, string Icon)
{
    /// <summary>False if there is none.</summary>
    public static bool Read(Shr.DungeonApostateInfo? apostate, out ApostateData data)
    {
        data = apostate != null ? new(apostate.id, apostate.level, apostate.armyName, apostate.armyIcon) : default;
        return apostate != null;
    }
}
