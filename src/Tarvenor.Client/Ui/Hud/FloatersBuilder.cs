using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Hud.Visitors;
using Tarvenor.Ui.Screens.Rewards;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Floaters;

namespace Tarvenor.Ui.Hud;

/// Builds the small buttons on the right of the city.
static class FloatersBuilder
{
    const float WIDTH = 112, TOP = 128, BESIDE = 8;

    public static void Build(SceneObject screen)
    {
        var column = screen.Column(name: "Floaters");
        column.Rect!.Hang(Vector2.One, Vector2.One, Vector2.One, new(-BESIDE, -TOP), new(WIDTH, 0));
        column.Add<SizeFitter>(f => f.Horizontal = SizeFit.Free);
        var gift = column.Floater<UiDailyLoginRewardsFloater>("action/m_affairsDailyRewards", "Daily gift");
        (gift.m_activeOnWorldmap, gift.m_showWhenDialogOpen) = (false, false);
        var chest = column.Floater<UiMysteryChestFloater>("action/m_inventoryCategoryChest", "Chest");
        (chest.m_dialogType, chest.m_activeOnWorldmap, chest.m_showWhenDialogOpen) = (DialogType.Invalid, false, false);
        chest.m_highlights = [chest.Transform.Child(0).SceneObject.Badge(1).SceneObject];
        chest.Get<UiButton>()!.m_isSubmitButton = true;
        var boosts = column.TimeBoostsFloater();
        (boosts.m_activeOnWorldmap, boosts.m_showWhenDialogOpen) = (false, false);
    }
}
