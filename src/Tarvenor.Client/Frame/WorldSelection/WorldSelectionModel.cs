/*
 * Keeps the worlds of the account as flat entries that are read by count and index. Each update
 * replaces its whole list and then raises the changed signal, so indexes and counts read earlier
 * no longer hold. The two Entry methods turn the server's messages into entries, the one for
 * registered worlds building on the other.
 */
namespace Tarvenor.Frame.WorldSelection;

/// <summary>The worlds in which the player has a city, and those in which the player can start a new one.</summary>
public sealed class WorldSelectionModel : TvModel
{
    readonly List<WorldEntry> m_registeredWorlds = [];
    readonly List<WorldEntry> m_availableWorlds = [];

    [Inject] public WorldSelectionModelChangedSignal WorldSelectionModelChangedSignal { get; set; }

    /// <summary>An entry of the world selection. It is disabled if the server sent no player data for it.</summary>
    public record struct WorldEntry(
        string worldId, int worldNumericId, string worldDisplayName, bool isDisabled, long power, int palaceLevel, string? playerName, string? allianceTag,
        int avatarId, bool isRecommended);

    /// <summary>Only `worldId` and `worldDisplayName` are set.</summary>
    public WorldEntry CurrentWorld { get; set; }

    /// <summary>
    /// Raises no changed signal, unlike the two updates below.
    /// </summary>
    public void SetCurrentWorld(Resp.ServerInfo serverInfo) =>
        CurrentWorld = new() { worldId = serverInfo.worldId, worldDisplayName = serverInfo.worldDisplayName };

    public void UpdateRegisteredWorlds(Resp.RegisteredWorldList list)
    {
        m_registeredWorlds.Clear();
        m_registeredWorlds.AddRange(list.worlds.Select(Entry));
        WorldSelectionModelChangedSignal.Dispatch();
    }

    public void UpdateAvailableWorlds(Resp.AvailableWorldList list)
    {
        m_availableWorlds.Clear();
        // Entry copies just the ids and the name, so the recommendation is added here.
        m_availableWorlds.AddRange(list.worlds.Select(world => Entry(world) with { isRecommended = world.isRecommended }));
        WorldSelectionModelChangedSignal.Dispatch();
    }

    public int GetRegisteredWorldCount() => m_registeredWorlds.Count;
    public int GetAvailableWorldCount() => m_availableWorlds.Count;
    /// <summary>
    /// The index runs from 0 to the count less one; others throw.
    /// </summary>
    public WorldEntry GetRegisteredWorldEntry(int index) => m_registeredWorlds[index];
    public WorldEntry GetAvailableWorldEntry(int index) => m_availableWorlds[index];

    static WorldEntry Entry(Resp.ServerInfo world) =>
        new() { worldId = world.worldId, worldNumericId = world.worldNumericId, worldDisplayName = world.worldDisplayName };

    static WorldEntry Entry(Resp.RegisteredWorld world)
    {
        var entry = Entry(world.serverInfo ?? new());
        // Such an entry keeps its world's id and name, but power and palace level stay 0 and the
        // player's name null.
        if (world.player is not { } player) return entry with { isDisabled = true };
        // Without an alliance the tag is null.
        return entry with
        {
            power = player.power,
            palaceLevel = player.palaceLevel,
            playerName = player.name,
            allianceTag = player.alliance?.tag,
            avatarId = player.avatar,
        };
    }
}
