/*
 * Keeps one PlayerRow per player and builds the profile message from it, together with alliance
 * and title data. Begin creates the row, and Info, Tell and Follow rely on it being there. Power
 * and palace level in the row are copies: Follow recomputes them from the power sources and the
 * buildings, and stores and pushes them when they differ.
 */
using Tarvenor.Server.Core;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Server.Services.Thrones;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.PlayerTutorialStatus;

namespace Tarvenor.Server.Services.Accounts;

/// <summary>The data of players as they and others see it.</summary>
sealed class PlayerBook(
    World world, ServerOptions options, BuildingBook buildings, StaticDataBook definitions, AllianceBook alliances, TitleBook titles,
    IReadOnlyList<IPowerSource> powers)
    : IPlayerPart, IFollowUp
{
    public int Rank => 3;

    public bool Exists(long player) => world.Table<PlayerRow>().Get(player) != null;
    /// <summary>
    /// The row must exist; ask Exists first where that is not certain.
    /// </summary>
    public PlayerRow Get(long player) => world.Table<PlayerRow>().Get(player)!;
    public PlayerRow Edit(long player) => world.Table<PlayerRow>().Edit(player)!;

    /// <summary>
    /// With thresholds of 0, 100 and 300, 150 points give the level that requires 100. The nullable
    /// cast yields 0 instead of an exception when no level is reached.
    /// </summary>
    public int VipLevel(PlayerRow player) => definitions.Data.vipLevelData.Where(l => l.requiredPoints <= player.VipPoints).Max(l => (int?)l.level) ?? 0;

    public Shr.PlayerInfo Info(long player)
    {
        var row = Get(player);
        return new()
        {
            id = (int)player,
            name = row.Name,
            alliance = alliances.InfoOf(player),
            allianceRank = alliances.RankOf(player),
            power = row.Power,
            tutorialStatus = row.TutorialStatus,
            avatar = row.Avatar,
            palaceLevel = row.PalaceLevel,
            vipLevel = VipLevel(row),
            vipPoints = row.VipPoints,
            vipActiveUntil = row.VipUntil,
            vipLoginStreakDay = row.VipStreakDay,
            title = titles.Of(player),
        };
    }

    /// <summary>Reports an increase of the player's power.</summary>
    public void Follow(long player, PushQueue push)
    {
        var row = Get(player);
        long power = powers.Sum(p => p.Power(player));
        int palaceLevel = buildings.PalaceLevel(player);
        bool isNewLevel = row.PalaceLevel != palaceLevel;
        // A loss of power counts as well as a gain.
        if (row.Power == power && !isNewLevel) return;
        // Called to register the change; the values are then written through the row fetched
        // above.
        Edit(player);
        (row.Power, row.PalaceLevel) = (power, palaceLevel);
        // Info reads the row, so it must come after the assignment. The power message alone would
        // not carry the new palace level.
        if (isNewLevel) push.Save(player, Info(player));
        push.Save(player, new Shr.PlayerPower { power = power });
    }

    public void Begin(long player) => world.Table<PlayerRow>().Add(player, "", new()
    {
        Name = FreeName(),
        Avatar = 1,
        CreatedAt = world.Now,
        TutorialStatus = options.Onboarding ? PlayerTutorialStatus_ONBOARDING : PlayerTutorialStatus_DISABLED,
    });

    /// <summary>"Player1" for the first player of the world. Others may have chosen such a name themselves.</summary>
    string FreeName()
    {
        var names = world.Table<PlayerRow>().All.Select(row => row.Name).ToHashSet(StringComparer.OrdinalIgnoreCase);
        // With "Anna" and "Player3" taken, the search starts at 3, finds it used and returns
        // "Player4".
        int number = names.Count + 1;
        while (names.Contains($"Player{number}")) number++;
        return $"Player{number}";
    }

    public void Tell(long player, Resp.DynamicStartupData state)
    {
        state.playerInfo = Info(player);
        state.locale = Get(player).Locale;
    }
}
