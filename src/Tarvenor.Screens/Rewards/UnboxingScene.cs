using Tarvenor.Ui.Data.Rewards;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Rewards;

/// Builds the open chest with what was in it.
[SceneBuilder("Overlay.Unboxing")]
sealed class UnboxingScene : WindowScene
{
    const float RAYS = 1500, BUTTON = 264, CHEST_ICON = 72;

    protected override void Fill(SceneObject window)
    {
        window.OpensAndCloses<UiOverlay>();
        var room = window.Box("Frame");
        room.Plate(Looks.Dimmer);           // taps go through it to the catcher of the stack
        room.Add<VerticalLayout>(l => (l.Spacing, l.ChildAlign) = (Theme.Pad, Align.MiddleCenter));
        var chest = room.Box("Chest").Sized(height: 240);
        Middle(chest.Rays().SceneObject, RAYS);
        Middle(chest.Treasure().SceneObject, 240);
        var stage = room.Stage();
        var head = stage.Line(align: Align.MiddleCenter, name: "Head");
        var icon = head.GameIcon(CHEST_ICON);
        var title = head.Text("", Theme.Title with { Size = 56, Line = 64 }, Align.MiddleCenter, "Title");
        var list = stage.RewardList();
        var foot = room.Line(align: Align.MiddleCenter, name: "Foot");
        var take = foot.Button(ButtonKind.Yellow, UiTextTools.Localize("base.ui.claim"), height: Theme.FootButton);
        take.SceneObject.Sized(width: BUTTON);
        var (flash, button) = (take.SceneObject.CanFlash(), take.Add<UiButton>());
        window.Add<UiUnboxingDialog>(d =>
        {
            d.m_chest = chest;
            d.m_chestIcon = icon;
            d.m_contentTitle = title;
            d.m_list = list;
            d.m_takeBtn = button;
            d.m_flashAnimator = flash;
        });
    }

    static void Middle(SceneObject o, float size) => o.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), Vector2.Zero, new(size));
}
