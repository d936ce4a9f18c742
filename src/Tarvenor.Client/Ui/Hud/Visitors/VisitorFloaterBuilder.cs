using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Floaters;

namespace Tarvenor.Ui.Hud.Visitors;

/// Adds the button for the visitor's chest.
sealed class VisitorFloaterBuilder : IHudPiece
{
    public HudSlot Slot => HudSlot.Floaters;
    public int Order => 20;

    public void AddTo(SceneObject parent)
    {
        var floater = parent.Floater<UiMysteryChestFloater>("reward/visitor_1", "Chest");
        var picture = floater.GetInChildren<Image>(inactive: true)!;
        picture.Add<UiMysteryChestIcon>(icon => icon.m_target = picture);
        floater.m_dialogType = DialogType.Invalid;
        floater.m_activeOnWorldmap = false;
        floater.m_showWhenDialogOpen = false;
        floater.m_highlights = [floater.Transform.Child(0).SceneObject.Badge(1).SceneObject];
        floater.Get<UiButton>()!.m_isSubmitButton = true;
    }
}
