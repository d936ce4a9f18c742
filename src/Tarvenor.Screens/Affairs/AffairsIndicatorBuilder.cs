/*
 * Builds the attack banner above the bottom bar and hands its parts to a `UiAffairsIndicator`,
 * which shows and hides it. The view sits on the surrounding column, so that it stays active while
 * the banner is hidden.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Affairs;

/// <summary>Adds the warning of an attack. Missions have no banner here, since the task list shows the next one and its reward.</summary>
sealed class AffairsIndicatorBuilder : IHudPiece
{
    const float WIDTH = 400;

    public HudSlot Slot => HudSlot.OverScene;
    public int Order => 100;

    public void AddTo(SceneObject parent)
    {
        var place = parent.Column(name: "Affairs indicator");
        place.Rect!.Hang(new(0.5f, 0), new(0.5f, 0), new(0.5f, 0), new(0, Theme.BottomBar + Theme.Gap), new(WIDTH, Theme.Row72));
        var banner = place.Banner("symbol/warning", Theme.Negative, " ", " ");
        var animator = banner.CanFlash();
        banner.Add<EmptyGraphic>();
        banner.Add<Button>();
        var button = banner.Add<UiButton>();
        // The view starts in the state `None` and ignores a change to the same state, so it would
        // not hide the banner itself.
        banner.SetActive(false);
        place.Add<UiAffairsIndicator>(indicator =>
        {
            indicator.m_banner = banner.Get<BannerPart>()!;
            indicator.m_animator = animator;
            indicator.m_button = button;
            // `MissionClaimable` has no entry, so that state hides the banner.
            indicator.m_configs = new() { [UiAffairsIndicator.State.UnderAttack] = new("indicator_attack", Theme.Negative, "symbol/warning") };
        });
    }
}
