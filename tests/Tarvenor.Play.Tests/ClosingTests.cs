/*
 * Opens dialogs, message boxes and overlays in the city, closes them with the cross or Escape, and
 * checks what remains in front. ClickCross and Cross name the layer by its owner component,
 * because a window behind the front one can have an active cross of its own. Each test enters the
 * city itself, as there is no constructor that does so.
 */
using Tarvenor.Frame.Application;
using Tarvenor.Model.Vip;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Profiles;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Tests the close button that every centred panel has, and Escape where there is none.</summary>
public sealed class ClosingTests : IDisposable
{
    readonly PlayRig _play = new();

    public void Dispose() => _play.Dispose();

    [Fact]
    public void The_cross_closes_only_the_front_window_whether_dialog_box_or_overlay()
    {
        _play.PlayUntilCity();
        _play.Click("Get a second builder");
        ClickCross<UiOverlayStack>();
        Assert.True(UiView.OverlayStack!.IsEmpty);

        DialogType.Options.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Options);
        // The point lies near the left edge, outside the centred panel. Two frames later the cross
        // must be larger than its normal size.
        _play.Rig.Click(new Vector2(50, 500));
        _play.Rig.Step(2);
        Assert.True(Cross<UiDialog>().Transform.LocalScale.X > 1, "The cross does not beat after a click beside the panel.");
        _play.Click("Language");
        ClickCross<Ui.Framework.Boxes.UiMessageBoxManager>();
        // The options must still be open behind the closed box, and a further attempt to close a
        // message box must find none.
        Assert.True(UiView.DialogManager!.HasOpenDialogs && !UiView.MessageBox!.CloseFirstMessageBox());
        _play.Click("Contact");
        // The first cross leads from the contact page back to the options; only the second closes
        // the dialog.
        ClickCross<UiDialog>();
        Assert.True(_play.Sees("Language"), "A page of the options does not lead back to them.");
        ClickCross<UiDialog>();
        Assert.False(UiView.DialogManager.HasOpenDialogs);
    }

    [Fact]
    public void The_top_bar_opens_nothing_behind_an_overlay()
    {
        _play.PlayUntilCity();
        var shop = UiView.TopBar!.GetResourceView(UiResourceType.Ankh)!.m_button;
        _play.Click("Get a second builder");
        _play.Run(1);
        _play.Rig.Click(shop);
        _play.Run(1);
        Assert.False(UiView.DialogManager!.HasOpenDialogs);
        ClickCross<UiOverlayStack>();
        // The same click now opens the payment dialog. This shows that the button works and that
        // the overlay held back the first click.
        _play.Rig.Click(shop);
        _play.WaitFor(DialogType.Payment);
    }

    [Fact]
    public void Escape_leaves_a_celebration_that_hides_the_top_bar()
    {
        _play.PlayUntilCity();
        DialogType.EventOverlay.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.EventOverlay);
        _play.Rig.Key(Key.Escape);
        // DialogType.Invalid stands for no open dialog.
        _play.WaitFor(DialogType.Invalid);
        Assert.True(UiView.TopBar!.IsActiveAndEnabled);
    }

    [Fact]
    public void Escape_leads_on_from_a_new_level_like_the_button()
    {
        _play.PlayUntilCity();
        int pulses = 0;
        // Counting the signal shows that Escape takes the button's way out and sends it exactly
        // once.
        _play.Get<VipLevelUpOverlayClosedSignal>().AddListener(() => pulses++);
        DialogType.VipLevelUp.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.VipLevelUp);
        _play.Run(1);
        _play.Rig.Key(Key.Escape);
        _play.Run(1);
        Assert.Equal(1, pulses);

        // The player has to be on the map first, since inside the city the final wait would be met
        // without Escape doing anything.
        new MapPlayer(_play).Enter();
        UiView.OverlayStack!.Push(OverlayType.PalaceUpgrade, null);
        _play.Run(1);
        _play.Rig.Key(Key.Escape);
        _play.Until(() => _play.Get<ApplicationModel>().InsideCity, "led to the palace");
    }

    [Fact]
    public void Escape_leads_from_the_question_about_a_portrait_back_to_the_portraits()
    {
        _play.PlayUntilCity();
        DialogType.ChangeAvatar.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.ChangeAvatar);
        _play.Run(0.5);
        _play.Rig.Click(_play.Rig.FindAll<UiChangePlayerAvatarEntry>().Last(entry => entry.SceneObject.ActiveInHierarchy).m_button);
        _play.Until(() => _play.Sees("Your new portrait?"), "asked");
        _play.Run(0.5);
        _play.Rig.Key(Key.Escape);
        _play.Run(1);
        // One Escape may remove only the question; the portrait dialog below it stays open.
        Assert.Equal((false, DialogType.ChangeAvatar), (_play.Sees("Your new portrait?"), UiView.DialogManager!.GetCurrentDialogType()));
    }

    /// <summary>
    /// A second passes on either side of the click, so callers can use this right after opening a
    /// window and check the result directly.
    /// </summary>
    void ClickCross<TOwner>() where TOwner : Component
    {
        _play.Run(1);
        _play.Rig.Click(Cross<TOwner>());
        _play.Run(1);
    }

    /// <summary>
    /// Single throws if the layer shows no active cross or more than one, so a missing or doubled
    /// button fails the test here.
    /// </summary>
    UiCloseWindowButton Cross<TOwner>() where TOwner : Component =>
        _play.Rig.FindAll<UiCloseWindowButton>().Single(cross => cross.IsActiveAndEnabled && cross.GetInParents<TOwner>() != null);
}
