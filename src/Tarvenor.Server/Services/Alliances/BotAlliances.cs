/*
 * Founds a fixed set of bot alliances and gives them their languages and descriptions. Follow
 * works in two steps, so that a world which already has the alliances receives only the missing
 * texts. A flag in the world's meta row records that both steps are done and makes later runs
 * return at once.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;

namespace Tarvenor.Server.Services.Alliances;

/// <summary>Creates the bots' alliances in new worlds. Worlds of earlier versions may lack them, or only their languages and descriptions.</summary>
sealed class BotAlliances(World world, AllianceBook alliances) : IWorldFollowUp
{
    /// <summary>Every third bot alliance requires an application.</summary>
    const int LOCKED = 3;

    /// <summary>The smallest has ten members, the largest has all of its founders.</summary>
    const int SIZES = 6;

    /// <summary>
    /// The tag links an entry to its alliance when the texts are filled in. If a tag changes here,
    /// alliances founded under the old one are no longer found.
    /// </summary>
    static readonly (string Name, string Tag, string Language, string Description)[] s_alliances =
    [
        ("Dune Riders", "DUN", "en_US", "We hunt at dawn and share what we find. New riders are welcome."),
        ("Golden Scarabs", "SCA", "INT", "Slow, patient and rich. Any language, good manners."),
        ("Reed Cutters", "RED", "de_DE", "Wir bauen in Ruhe und helfen einander. Du brauchst nur Geduld."),
        ("Ember Watch", "EMB", "en_US", "One of us is always awake. Ask, and help comes."),
        ("Jackal Pack", "JAK", "es_ES", "Cazamos juntos y repartimos todo. ¡Ven con nosotros!"),
        ("Sun Barque", "SUN", "fr_FR", "Nous aimons les longs voyages et les bons amis."),
        ("Lotus Guard", "LOT", "INT", "We attack nobody, and nobody attacks us twice."),
        ("Obsidian Hand", "OBS", "ru_RU", "Говорим мало, помогаем много."),
        ("Salt Caravan", "SLT", "it_IT", "Commerciamo con tutti. Chi ha bisogno di merci, chieda."),
        ("Falcon Court", "FAL", "en_US", "For those who want the throne one day."),
        ("Crown Seekers", "CRO", "de_DE", "Wir wollen auf den Thron. Wer kämpfen will, ist richtig hier."),
        ("Ash Serpents", "ASH", "pl_PL", "Polujemy co wieczór. Dołącz do nas!"),
        ("Frost Ibis", "IBI", "INT", "A calm home for players with little time."),
        ("Pale Moon", "MON", "cs_CZ", "Hrajeme hlavně večer a pomáháme si."),
        ("Cobra Circle", "COB", "fr_FR", "Petits mais rapides. Réponds présent aux attaques !"),
        ("Vine Wardens", "VIN", "pt_PT", "Construímos com calma e ajudamos quem chega."),
        ("North Wind", "NOR", "en_US", "Beginners, ask us anything."),
        ("White Heron", "HER", "es_ES", "Ayudamos a los nuevos y no dejamos a nadie solo."),
        ("Delta League", "DEL", "INT", "Players from everywhere, between the arms of the river."),
        ("Emerald Tusk", "TSK", "ru_RU", "Охотимся на больших зверей. Ждём смелых."),
    ];

    public void Follow(PushQueue push)
    {
        if (world.Meta.AreAlliancesDescribed) return;
        if (world.Meta.LastAlliance == 0)
            foreach (var (name, tag, _, _) in s_alliances) Found(name, tag);
        // Alliances founded just above pass through here too, since Found sets neither language
        // nor description. One that already has a description keeps it, along with its language.
        foreach (var (_, tag, language, description) in s_alliances)
            if (alliances.All.FirstOrDefault(alliance => alliance.Tag == tag && alliance.Description == "") is { } undescribed)
                (alliances.Edit(undescribed).Language, alliances.Edit(undescribed).Description) = (language, description);
        world.Table<MetaRow>().Edit(0)!.AreAlliancesDescribed = true;
    }

    /// <summary>
    /// Ids divisible by three are locked, such as 3, 6 and 9. The number of founders who leave is
    /// id * 5 % 6: five for id 1, four for id 2, none for id 6, and five again for id 7. They are
    /// taken from the end of the member list. RemoveMember is called directly rather than through
    /// Membership, so no feature's Leave hook runs for them.
    /// </summary>
    void Found(string name, string tag)
    {
        var alliance = alliances.Add(name, tag);
        alliance.IsLocked = alliance.Id % LOCKED == 0;
        foreach (var leaving in alliances.MembersOf(alliance.Id).TakeLast(alliance.Id * 5 % SIZES)) alliances.RemoveMember(leaving.Owner);
    }
}
