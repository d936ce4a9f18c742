using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Actions;
using Tarvenor.Ui.Screens.Alliances.Donations;
using Tarvenor.Ui.Screens.Buildings;
using Tarvenor.Ui.Screens.GuardianStages;
using Tarvenor.Ui.Screens.Mails;
using Tarvenor.Ui.Screens.Parades;
using Tarvenor.Ui.Screens.Reports;
using Tarvenor.Ui.Screens.Temples;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Who comes back to a screen finds it as he has left it. Who opens it anew does not.</summary>
public sealed class WayBackTests : IDisposable
{
    readonly PlayRig _play = new(1280, 720);

    public void Dispose() => _play.Dispose();

    /// <summary>For each screen: how it is opened, what the player does there, and what he sees of that.</summary>
    static readonly Dictionary<string, (Action<PlayRig> Open, Action<PlayRig> Change, Func<PlayRig, object> Look)> s_screens = new()
    {
        ["research tree"] = Scrolled(
            _ =>
            {
                Select(UiBuildingType.TempleOfWar);
                UiBuildingType.TempleOfWar.OpenDialog(closeOthers: true);
            },
            play => play.Seen<UiDivinePowerList>().m_scroll),
        ["table of levels"] = Scrolled(
            _ =>
            {
                Select(UiBuildingType.Palace);
                DialogType.BuildingModifierList.OpenDialog(closeOthers: true);
            },
            play => play.Seen<UiBuildingModifierList>().m_parentScrollRect!),
        ["opened report"] = Scrolled(OpenLastReport, play => play.Seen<UiReport>().m_scrollerResetter.m_target),
        ["parade ground"] = (
            _ => DialogType.ParadeGround.OpenDialog(new ParadeGroundContext(ParadeGroundTabType.Main), closeOthers: true),
            play => play.Rig.Click(play.Seen<UiParadeGroundTabList>().m_siegeButton),
            play => play.Seen<UiParadeGroundTabList>().m_siegeButton.IsOn),
        ["details of a troop"] = (
            _ => DialogType.ParadeGround.OpenDialog(new ParadeGroundContext(ParadeGroundTabType.Main), closeOthers: true),
            play => play.Rig.Click(play.Rig.FindAll<UiParadeTroopEntry>().First(troop => troop.SceneObject.ActiveInHierarchy)),
            play => (play.Seen<UiParadeGroundDialog>().m_details.ActiveSelf, HasArrow: UiView.TopBar!.m_buttonImage.Sprite == UiView.TopBar.m_backImage)),
        ["donors' ranking"] = (
            _ => DialogType.AllianceLeaderboard.OpenDialog(
                new AllianceLeaderboardContext(UiAllianceLeaderboard.AllianceLeaderboardTabType.Rankings), closeOthers: true),
            play => play.Rig.Click(UiView.ActionBar!.GetButton(UiActionButtonType.AllianceLeaderBoardRewards)!),
            play => play.Seen<UiAllianceLeaderboard>().m_tabRewards.ActiveSelf),
        ["guardian"] = (
            _ => DialogType.Guardian.OpenDialog(closeOthers: true),
            play => play.Click("Skills"),
            play => play.Seen<UiGuardianTabs>().Current),
    };

    public static TheoryData<string> Screens => [.. s_screens.Keys];

    [Theory]
    [MemberData(nameof(Screens))]
    public void Screens_stay_as_they_were_left_only_for_whoever_comes_back(string screen)
    {
        _ = new Surprises(_play);
        _play.Command("troops/set", new Req.TroopDataList { troops = [new() { troopId = Shr.TroopId.TroopId_TROOP_T1_DAMAGER, amount = 50 }] });
        _play.Command("reports/seed_all");
        var (open, change, look) = s_screens[screen];
        open(_play);
        _play.Run(1.5);
        object first = look(_play);
        change(_play);
        _play.Run(1);
        object left = look(_play);
        Assert.NotEqual(first, left);

        DialogType.Payment.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Payment);
        _play.Rig.Key(Key.Escape);
        _play.Run(1.5);
        Assert.Equal(left, look(_play));

        UiView.DialogManager!.CloseAll(immediate: true);
        _play.Run(1);
        open(_play);
        _play.Run(1.5);
        Assert.Equal(first, look(_play));
    }

    static (Action<PlayRig> Open, Action<PlayRig> Change, Func<PlayRig, object> Look) Scrolled(Action<PlayRig> open, Func<PlayRig, ScrollView> list) =>
        (open, play => list(play).VerticalPosition = 0.5f, play => MathF.Round(list(play).VerticalPosition, 1));

    static void Select(UiBuildingType building) => UiView.SelectionModel.SelectSlot(UiView.Data.BuildingDataProvider.GetSlotId(building));

    static void OpenLastReport(PlayRig play)
    {
        DialogType.Mail.OpenDialog(closeOthers: true);
        play.WaitFor(DialogType.Mail);
        play.Rig.Click(UiView.ActionBar!.GetButton(UiActionButtonType.MailTabReports)!);
        play.Run(1);
        play.Rig.Click(play.Rig.FindAll<UiMailEntry>().First(row => row.SceneObject.ActiveInHierarchy).m_btOpen);
        play.WaitFor(DialogType.Report);
    }
}
