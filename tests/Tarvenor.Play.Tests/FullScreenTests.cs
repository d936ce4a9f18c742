/*
 * Checks what lies behind and below full screen dialogs: the scene camera rests while a still
 * image stands in for the city, and a veil darkens the strip by the bottom bar. Dialogs are opened
 * from code with the others closed, then camera, image and veil are read, and at the end the city
 * must be back.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.SceneImages;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Play.Tests;

public sealed class FullScreenTests : IDisposable
{
    const int PALACE = 1;

    readonly PlayRig _play = new();

    public void Dispose() => _play.Dispose();

    [Fact]
    public void The_city_rests_behind_full_screens_and_can_be_played_again_after_them()
    {
        _play.PlayUntilCity();
        var camera = UiManager.Instance!.GetSceneCamera()!;
        var still = _play.Seen<UiSceneStill>().m_image;
        foreach (var dialog in (DialogType[])[DialogType.Inventory, DialogType.Affairs])
        {
            // Null in the first round if no dialog is open, which passes the check below; in the
            // second round it is the inventory.
            var replaced = UiView.DialogManager!.GetCurrentDialog()?.Dialog;
            UiView.DialogManager.OpenByType(dialog, closeOthers: true, overrideAddToHistory: false);
            // Two steps are too few for a fade to finish, so the replaced screen has to vanish at
            // once.
            _play.Rig.Step(2);
            Assert.False(replaced is { SceneObject.ActiveInHierarchy: true }, "one full screen fades into the other");
            _play.WaitFor(dialog);
            Assert.Equal((false, true), (camera.Enabled, still.Enabled));
        }
        _play.LookAtCity();
        // A click on a building proves that the city takes input again, and the info dialog must
        // leave it rendered.
        _play.ClickBuilding(PALACE);
        _play.WaitFor(DialogType.Info);
        Assert.Equal((true, false), (UiManager.SceneRenderingEnabled, still.Enabled));
    }

    /// <summary>The buttons over city and map leave a part of the bar's height free.</summary>
    [Theory]
    [InlineData(DialogType.Payment, true)]
    [InlineData(DialogType.Leaderboards, false)]           // its own veil reaches the lower edge
    public void Full_screens_are_dark_down_to_the_lower_edge(DialogType dialog, bool endsAboveTheBar)
    {
        _play.PlayUntilCity();
        var veil = UiView.Ingame!.BottomBar!.m_veil;
        dialog.OpenDialog(closeOthers: true);
        _play.WaitFor(dialog);
        Assert.Equal(endsAboveTheBar, veil.ActiveInHierarchy);
        AnyScreen.CloseAll(_play);
        Assert.False(veil.ActiveInHierarchy);
    }
}
