/*
 * Plays the real game through a `PlayRig` and checks what reports put on the screen. Each test
 * starts in the city and gets its reports either from the `reports/seed_all` command or from a
 * draft added to the server's `ReportBook`. It then opens one through the mailbox and reads the
 * views. The two tests that walk through all outcomes share `OpenOneOfEveryOutcome`, and they
 * collect faults in a list, so that one run names each broken report instead of stopping at the
 * first.
 */
using Tarvenor.Frame.Locales;
using Tarvenor.Model.Reports;
using Tarvenor.Server.Services.Reports;
using Tarvenor.Ui.Data.Reports;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Equipments;
using Tarvenor.Ui.Screens.Mails;
using Tarvenor.Ui.Screens.Reports;
using Tarvenor.Ui.Screens.Reports.Participants;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Tests the displayed contents of reports.</summary>
public sealed class ReportTests : IDisposable
{
    /// <summary>
    /// Fragments that show that a text key or a placeholder was not replaced. They are searched
    /// anywhere in a text and with case, so a proper sentence that contains `base.` would be
    /// reported as well.
    /// </summary>
    static readonly string[] s_rawTexts = ["base.", "enums.", "troops.names", "_E_S_", "{0}"];

    /// <summary>
    /// xUnit creates an instance of the class for each test case, so no mailbox or open dialog is
    /// carried over from one to the next.
    /// </summary>
    readonly PlayRig _play = new();

    public ReportTests() => _play.PlayUntilCity();

    public void Dispose() => _play.Dispose();

    [Fact]
    public void Every_outcome_can_be_read()
    {
        var reports = OpenOneOfEveryOutcome();
        var dialog = _play.Seen<UiReportDialog>();
        List<string> faults = [];
        for (int i = 0; i < reports.GetCount(); i++)
        {
            long id = reports.GetId(i);
            // Taken before the report is shown, because reading it must not change its subject or
            // header. The same values are asked for again after loading.
            var row = RowOf(id);
            dialog.SetMessageId(id, reports.GetType(id));
            _play.Until(() => reports.HasBeenRetrieved(id), $"loaded {reports.GetSummaryType(id)}");
            _play.Run(0.3, step: 0.05f);
            var report = _play.Seen<UiReport>();
            var found = FindFaults(report.SceneObject, report.m_modules).ToList();
            // A report without modules still passes if its overview image is switched on, because
            // then there is something to look at.
            if (report.m_modules.Transform.ChildCount == 0 && !report.m_overviewImage.m_frame.ActiveSelf) found.Add("nothing to read");
            if (RowOf(id) != row) found.Add("another row in the list once it was read");
            // `Where` is evaluated lazily, so the visibility of each button is tested when its
            // turn comes. A button that an earlier click has hidden is skipped rather than
            // clicked.
            foreach (var button in new[] { report.m_moreInfoButton, report.m_modifierButton,
                report.m_viewLossesButton }.Where(button => button.SceneObject.ActiveInHierarchy))
            {
                _play.Rig.Click(button);
                _play.Run(0.2);
                // The modules come from the further page now, while raw texts and screen faults
                // are searched in the whole report again.
                found.AddRange(FindFaults(report.SceneObject, report.m_moreInfo.m_modules));
            }
            faults.AddRange(found.Select(fault => $"{reports.GetSummaryType(id)}: {fault}"));
        }
        Assert.True(faults.Count == 0, string.Join("\n", faults));

        (string, ReportHeaderInfo) RowOf(long id)
        {
            reports.GetHeaderInfo(id, out var info);
            return (reports.GetSubject(id), info);
        }
    }

    [Fact]
    public void The_list_has_room_for_the_line_of_every_outcome_in_all_languages()
    {
        var reports = OpenOneOfEveryOutcome();
        // One visible row serves as the measure for all subjects. It is filled anew for each
        // language and report, so the list need not be scrolled.
        var row = _play.Rig.FindAll<UiMailEntry>().First(row => row.SceneObject.ActiveInHierarchy).m_appearance;
        List<string> faults = [];
        foreach (var language in Enum.GetValues<Locale>().Where(language => language != Locale.None))
        {
            // The command is given no language, so the locale has to be chosen before it runs.
            LocalizationData.Instance.SetLocale(language);
            new LoadLanguageCommand().Execute();
            for (int i = 0; i < reports.GetCount(); i++)
            {
                long id = reports.GetId(i);
                row.Apply(reports, id, read: false);
                row.m_subject.Value = reports.GetSubject(id);
                // A wide amount in the same row, set after `Apply` so that it replaces the
                // report's own.
                row.m_subjectResourceAmount.Value = "999,999";
                // One tiny step lets the layout take in the new texts before the visible
                // characters are counted.
                _play.Rig.Step(1, 0.001f);
                // A subject of 30 characters of which 27 are visible has been cut off and counts
                // as a fault.
                if (row.m_subject.Layout.VisibleCount < row.m_subject.Value.Length) faults.Add($"{language}: {row.m_subject.Value}");
            }
        }
        // Reports with the same subject would repeat the same line within a language.
        Assert.Empty(faults.Distinct());
    }

    /// <summary>
    /// The two guardians differ in their owners, 2 and 3, so a view that shows only one owner's
    /// guardians would give 1 instead of 2.
    /// </summary>
    [Fact]
    public void Rescued_guardians_of_several_owners_are_all_shown()
    {
        long player = _play.PlayerId;
        _play.Let(push => _play.Server.Get<ReportBook>().Add(player, ReportDraft.Of(Shr.ReportSummary.ReportSummary_OWN_GUARDIAN_RESCUED, new()
        {
            reportType = Shr.ReportType.ReportType_GUARDIAN_RESCUED_REPORT,
            guardianReport = new() { guardian = [Guardian("MONSTER_HEALER_TREE", owner: 2), Guardian("MONSTER_SIEGE_MONKEY", owner: 3)] },
        }, place: null, sender: null), push));
        _play.OpenNewestReport();
        Assert.Equal(2, _play.Rig.FindAll<UiReportGuardian>().Count(guardian => guardian.SceneObject.ActiveInHierarchy));

        static Resp.Guardian Guardian(string kind, int owner) => new() { guardianId = kind, level = 1, owner = new() { id = owner, name = $"Player {owner}" } };
    }

    /// <summary>
    /// Both cases use the same summary, that of a depleted ground. Only the gathered amount decides
    /// the headline: 0 must not be praised, 10 is.
    /// </summary>
    [Theory]
    [InlineData(0, "Nothing is left there")]
    [InlineData(10, "Good harvest")]
    public void Gatherers_who_came_too_late_had_no_good_harvest(int gathered, string headline)
    {
        long player = _play.PlayerId;
        var ground = new Resp.MapFarmingGround { resource = Shr.ResourceName.ResourceName_GOLD, level = 1, coordinates = new() { x = 1, y = 1 } };
        _play.Let(push => _play.Server.Get<ReportBook>().Add(player,
            GatheringDrafts.Ended(Shr.ReportSummary.ReportSummary_FARMING_ENDED_FARMING_GROUND_DEPLETED, ground, gathered, []), push));
        _play.OpenNewestReport();
        Assert.Equal(headline, _play.Seen<UiReport>().m_overviewFarming.m_headline.Value);
    }

    [Fact]
    public void The_way_back_leads_through_the_report_and_places_lead_to_the_map()
    {
        _play.Command("reports/seed_all");
        _play.OpenNewestReport(UiMailType.BattleReport);
        var scroll = _play.Seen<UiReport>().m_scrollerResetter.m_target;
        // If the way back reset the scroller, the comparison with 0.9 further down would fail.
        scroll.VerticalPosition = 0.9f;
        _play.Click("Details");
        _play.Until(() => _play.Sees("Who took part"), "shown everybody");
        // The part itself is kept, so that the second check looks at the same button after the
        // return.
        var look = _play.Seen<UiReport>().m_moreInfoButton.Get<ButtonPart>()!;
        Assert.Equal(ButtonKind.DarkBlue, look.Kind);
        // The button of the top bar has to leave only the details. The dialog type is checked
        // below to show that the report is still open.
        _play.Rig.Click(UiView.TopBar!.m_button);
        _play.Until(() => _play.Sees("Defeat"), "back in the report");
        Assert.Equal(ButtonKind.LightBlue, look.Kind);
        Assert.False(_play.Sees("Who took part"));
        Assert.Equal(0.9f, scroll.VerticalPosition, 0.01f);
        Assert.Equal(DialogType.Report, UiView.DialogManager!.GetCurrentDialogType());

        // Asked before the click, while the report is still selected. The card on the left must
        // lead to the attacker's place.
        UiView.Data.ReportDataProvider.GetParticipantMapPosition(UiView.SelectionModel.SelectedMailId, attacker: true, out int x, out int y);
        _play.Rig.Click(_play.Seen<UiReportParties>().m_left.m_player.m_coordinatesButton);
        _play.Until(() => _play.Application.OnMap, "on the map");
        var map = new MapPlayer(_play);
        map.WaitForCamera();
        Assert.Equal(new(x, y), map.LookAt);
    }

    /// <summary>
    /// The card is opened by a direct call instead of a click on gear. One press of Escape may
    /// close only the card, so the report must still be the current dialog.
    /// </summary>
    [Fact]
    public void Escape_closes_the_card_of_a_piece_of_gear_before_the_report()
    {
        _play.Command("reports/seed_all");
        _play.OpenNewestReport(UiMailType.BattleReport);
        _play.Rig.FindAll<UiGuardianGearOverlay>().Single().Show(new(1, "GEAR_TRINKET_COMMON_T1", 0, [], UiGuardianGearState.Equipped));
        _play.Until(() => _play.Sees("Gear"), "shown the card");
        _play.Run(0.5);
        _play.Rig.Key(Key.Escape);
        _play.Run(1);
        Assert.Equal((false, DialogType.Report), (_play.Sees("Gear"), UiView.DialogManager!.GetCurrentDialogType()));
    }

    IReportDataProvider OpenOneOfEveryOutcome()
    {
        _play.Command("reports/seed_all");
        _play.OpenNewestReport();
        var reports = UiView.Data.ReportDataProvider;
        _play.Get<IReportService>().List(0, 100);
        // Entries whose header has not arrived have no id above 0, so the last one is waited for
        // before callers go through the list by index.
        _play.Until(() => reports.GetId(reports.GetCount() - 1) > 0, "told all headers");
        return reports;
    }

    /// <summary>
    /// Yields raw texts, modules without any text, and whatever `ScreenFaults` finds. It runs only
    /// while it is enumerated, so callers have to consume it before they change the screen.
    /// </summary>
    static IEnumerable<string> FindFaults(SceneObject screen, UiReportModuleInstance modules)
    {
        foreach (string text in Texts(screen).Where(text => s_rawTexts.Any(text.Contains))) yield return $"raw text {text}";
        for (int i = 0; i < modules.Transform.ChildCount; i++)
            if (Texts(modules.Transform.Child(i).SceneObject).Count == 0) yield return $"empty module {modules.Transform.Child(i).Name}";
        foreach (string fault in ScreenFaults.Find(screen)) yield return fault;
    }

    /// <summary>
    /// Leaves out blank texts, so that an empty result means that there is nothing to read. A
    /// module with only a picture would therefore count as empty.
    /// </summary>
    static List<string> Texts(SceneObject part)
    {
        List<Text> texts = [];
        part.GetAllInChildren(texts);
        return [.. texts.Select(text => text.Value).Where(text => text.Trim() != "")];
    }
}
