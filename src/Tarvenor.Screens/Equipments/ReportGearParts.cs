using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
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

    /// <summary>The popup that the slots of one report share. It is a window of its own, so Escape closes it and not the report.</summary>
    public static UiGuardianGearOverlay GearCard(this SceneObject screen)
    {
        var window = screen.Box("Gear card");
        window.SetActive(false);
        var animator = window.OpensAndCloses<UiOverlay>();
        var panel = window.QuestionPanel(UiTextTools.Localize("base.title.GearInspector"), closable: false);
        var close = panel.Cross().Get<UiButton>()!;
        var info = panel.Content.GearInfo();
        return window.Add<UiGuardianGearOverlay>(view => (view.m_openCloseAnimation, view.m_closeButton, view.m_gearInfo) = (animator, close, info));
    }
}
