using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;

namespace Tarvenor.Server.Services.Alliances;

/// Creates the bots' alliances in new worlds, and in worlds that were saved before there were alliances.
sealed class BotAlliances(World world, AllianceBook alliances) : IWorldFollowUp
{
    /// Every third bot alliance requires an application.
    const int LOCKED = 3;

    static readonly (string Name, string Tag)[] s_names =
    [
        ("Dune Riders", "DUN"), ("Golden Scarabs", "SCA"), ("Reed Cutters", "RED"), ("Ember Watch", "EMB"), ("Jackal Pack", "JAK"),
        ("Sun Barque", "SUN"), ("Lotus Guard", "LOT"), ("Obsidian Hand", "OBS"), ("Salt Caravan", "SLT"), ("Falcon Court", "FAL"),
        ("Crown Seekers", "CRO"), ("Ash Serpents", "ASH"), ("Frost Ibis", "IBI"), ("Pale Moon", "MON"), ("Cobra Circle", "COB"),
        ("Vine Wardens", "VIN"), ("North Wind", "NOR"), ("White Heron", "HER"), ("Delta League", "DEL"), ("Emerald Tusk", "TSK"),
    ];

    public void Follow(PushQueue push)
    {
        if (world.Meta.LastAlliance > 0) return;
        foreach (var (name, tag) in s_names)
        {
            var alliance = alliances.Add(name, tag);
            alliance.IsLocked = alliance.Id % LOCKED == 0;
        }
    }
}
