/*
 * Assembles the chest floater and attaches a UiMysteryChestIcon to its image, so that the fixed
 * first picture gives way to the one for the current chest type.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Floaters;

namespace Tarvenor.Ui.Hud.Visitors;

/// <summary>Builds the button of the visitor's chest, which the city and the bazaar share.</summary>
public static class VisitorParts
{
    public static UiMysteryChestFloater VisitorChest(this SceneObject parent)
    {
        var chest = parent.Floater<UiMysteryChestFloater>("reward/visitor_1", "Chest");
        var picture = chest.GetInChildren<Image>(inactive: true)!;
        // The icon draws into m_target without a null check, so the target is set while the icon
        // is being added.
        picture.Add<UiMysteryChestIcon>(icon => icon.m_target = picture);
        chest.m_dialogType = DialogType.Invalid;
        chest.m_highlights = [chest.Transform.Child(0).SceneObject.Badge(1).SceneObject];
        chest.Get<UiButton>()!.m_isSubmitButton = true;
        return chest;
    }
}
