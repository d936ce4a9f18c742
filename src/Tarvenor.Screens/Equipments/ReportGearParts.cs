using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Screens.Gear;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.Transitions;

namespace Tarvenor.Ui.Screens.Equipments;

/// <summary>Builds the gear of a guardian in a report.</summary>
static class ReportGearParts
{
    /// <param name="popup">Shows the piece that is clicked; null for slots that cannot be clicked.</param>
    public static GuardianGearReportSlot ReportSlot(this SceneObject parent, float size, UiGuardianGearOverlay? popup)
    {
        var slot = parent.Box("Gear slot").Sized(size, size);
        slot.Plate(Looks.Row, stopsPointer: true);
        var group = slot.Add<CanvasGroup>();
        var alpha = slot.Add<UiAlphaByGuardian>(a => a.m_canvasGroup = group);
        var empty = slot.GameIcon(size - Theme.Gap, UiIcon.DataType.CraftingBookSlot);
        var icon = slot.GearIcon(size);
        var unknown = slot.Text("?", Theme.Title, Align.MiddleCenter, "Unknown");
        (unknown.Outline, unknown.OutlineColor) = (3, Theme.Night900);
        unknown.SceneObject.Rect!.Stretch();
        slot.Add<Button>();
        var button = slot.Add<UiButton>();
        return slot.Add<GuardianGearReportSlot>(s =>
        {
            s.m_slotIcon = empty;
            s.m_gearIcon = icon;
            s.m_alphaByGuardian = alpha;
            s.m_button = button;
            s.m_questionMark = unknown.SceneObject;
            s.m_popup = popup;
        });
    }

    /// <summary>The popup that the slots of one report share.</summary>
    public static UiGuardianGearOverlay GearCard(this SceneObject screen)
    {
        var view = screen.Popup<UiGuardianGearOverlay>("Gear card", "base.title.GearInspector", out var panel);
        view.m_closeButton = panel.Cross().Get<UiButton>()!;
        view.m_gearInfo = panel.Content.GearInfo();
        return view;
    }
}
