/*
 * Checks the texts that UiTextTools composes from several pieces, such as names with alliance
 * tags, report and mail subjects, action links, restrictions and offer names, against what a
 * player would read. The constructor switches the culture to English and loads the texts, so the
 * expected strings are real wordings and not bare keys. xUnit creates and disposes one instance
 * per test, so each test gets its own rig.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.Devices;
using Tarvenor.Frame.Locales;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Vocabulary;
using static Tarvenor.Ui.Framework.Wording.UiTextTools;
using static Tarvenor.Vocabulary.UiTroopRestriction;

namespace Tarvenor.Client.Tests.Ui.Wording;

/// <summary>Uses the game's own texts.</summary>
public sealed class ComposedTextTests : IDisposable
{
    /// <summary>
    /// The field initializer runs before the constructor body, so the rig already exists when the
    /// texts are loaded.
    /// </summary>
    readonly TestRig _rig = new();

    public ComposedTextTests()
    {
        VexelCultureInfo.SetCurrentCultureFromLocalizationLanguage("en");
        new LoadLanguageCommand().Execute();
    }

    public void Dispose() => _rig.Dispose();

    /// <summary>
    /// Where flags are combined, one message wins: TooManyTasksActive goes before
    /// TrainingCapacityExceeded, which goes before NotEnoughResources. A reply prefix is added only
    /// if the subject does not already start with it.
    /// </summary>
    [Fact]
    public void Texts()
    {
        // The markup in the name must not survive: "<b>" has to come out with the look-alike
        // brackets U+2039 and U+203A.
        var player = new UiPlayerInfo { name = "<b>Neferu", allianceTag = "SUN" };
        (string Expected, string Shown)[] cases =
        [
            ("SUN | \u2039b\u203ANeferu", FormatPlayerName(player, withAllianceTag: true)),
            ("Neferu", FormatPlayerName("", "Neferu")),
            ("Battle with Neferu (12:34)", FormatSubject_BattleReport(new() { name = "Neferu" }, 12, 34)),
            ("12:34", FormatSubject_MonsterReport("", 12, 34)),
            ("Unknown place", FormatSubject_LocationOnly(-1, 34)),
            ("Re: Hello", FormatMailSubjectReply(FormatMailSubjectReply("Hello"))),
            ("Re: Ah, Re: Hello", FormatMailSubjectReply("Ah, Re: Hello")),
            ("<link action='go' params='war\uA78Cs\u1808end,2'>There</link>", CreateActionLink("There", "go", "war's,end", "2")),
            ("<color=#FF0000>!</color>", MakeColored("!", new(1, 0, 0, 0.5f))),
            ("There is no room for more fortifications. Upgrade this building: Stronghold",
                GetTroopRestrictionLong(TrainingCapacityExceeded | NotEnoughResources, default, isFortification: true, "")),
            ("Work is under way. Wait until it is done, or speed it up.",
                GetTroopRestrictionLong(TooManyTasksActive | TrainingCapacityExceeded, default, isFortification: true, "")),
            ("Claim your worship first", FormatCeremonyRestriction(UiCeremonyRestriction.AlreadyRunning | UiCeremonyRestriction.NeedsToClaimFirst)),
            ("", FormatCeremonyRestriction(UiCeremonyRestriction.None)),
            ("Bag of ankhs", GetOfferProductName("ANKHS_2", new() { m_nameLocaKeyA = "ANKHS_1_lineA", m_nameLocaKeyB = "unknown" })),
            ("Handful  ", GetOfferProductName("ANKHS_2", new() { m_nameLocaKeyA = "ANKHS_1_lineA", m_nameLocaKeyB = "blank", m_nameFallbackA = "Feast" })),
            ("Feast", GetOfferProductName("ANKHS_2", new() { m_nameFallbackA = "Feast" })),
            ("Special offer", GetOfferProductName("unknown", new())),
            (Localize("enums.UiTroopRestriction.FortificationsCapacityExceededMaxedOut"),
                GetTroopRestrictionShort(TrainingCapacityExceeded | MaxedOut, isFortification: true)),
            (Localize("enums.UiTroopRestriction.NotEnoughResources"), GetTroopRestrictionShort(NotEnoughResources | MaxedOut, isFortification: false)),
            (Localize("base.buildings.maximumlevelreached"),
                GetBuildingRestrictionText(UiBuildingRestriction.TooManyTasksActive | UiBuildingRestriction.MaxLevelReached, default, 1)),
        ];
        // Comparing two whole sequences keeps the order of the table, so a mismatch points to the
        // row by its position.
        Assert.Equal(cases.Select(c => c.Expected), cases.Select(c => c.Shown));
    }

    [Fact]
    public void An_alliance_without_a_tag_shows_its_name_and_no_message_is_no_player()
    {
        // The empty tag makes the alliance name step in, while a player without an alliance gets
        // an empty tag and the id -1. An id of 0 still counts as a player; only a missing message
        // is null.
        UiPlayerInfo member = new(new() { id = 0, name = "Neferu", alliance = new() { id = 4, tag = "", name = "Suns" } }), alone = new(new() { id = 2 });
        Assert.Equal(("Suns | Neferu", "", -1L), (FormatPlayerName(member, withAllianceTag: true), alone.allianceTag, alone.allianceId));
        Assert.Equal((false, true), (UiPlayerInfo.IsNull(member), UiPlayerInfo.IsNull(new(null))));
    }

    /// <summary>
    /// A refused character comes back as '\0' and is filtered out. The space, tab, line break and
    /// '‹' go, but '!' stays.
    /// </summary>
    [Fact]
    public void Names_take_every_script_but_no_blanks() =>
        Assert.Equal("Ab9!Жñ‹Ω", string.Concat("A b9!\tЖñ\n‹Ω".Select((c, i) => ValidatePlayerName("", i, c)).Where(c => c != '\0')));
}
