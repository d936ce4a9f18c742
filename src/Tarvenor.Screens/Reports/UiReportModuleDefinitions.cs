using Tarvenor.Ui.Screens.Equipments;
using Tarvenor.Ui.Screens.Reports.Modules;
using Tarvenor.Ui.Screens.Reports.Participants;
using Tarvenor.Ui.Screens.Reports.Troops;

namespace Tarvenor.Ui.Screens.Reports;

/// <summary>Creates the modules of reports on demand. Nothing is kept for kinds of reports that are never opened.</summary>
public sealed class UiReportModuleDefinitions : Component
{
    delegate UiReportView Template(SceneObject parent, UiGuardianGearOverlay gearCard);

    /// <summary>Indexed by `ModuleType`.</summary>
    static readonly Template[] s_moduleTemplates =
    [
        (parent, _) => parent.Resources(),
        (parent, _) => parent.ContinuousEvent(),
        (parent, _) => parent.PowerComposition(),
        (parent, gearCard) => parent.Parties(gearCard),
        (parent, _) => parent.PartiesDetails(),
        (parent, gearCard) => parent.Participant(gearCard),
        (parent, _) => parent.Modifiers(),
        (parent, _) => parent.Rewards(),
        (parent, _) => parent.ScheduledEvent(),
        (parent, _) => parent.DemolishDetails(),
        (parent, _) => parent.DestroyedDetails(),
        (parent, _) => parent.ConstructedDetails(),
        (parent, _) => parent.AllianceBuildingTarget(),
    ];

    /// <summary>The popup with the details of a clicked piece of gear.</summary>
    [Authored] public UiGuardianGearOverlay m_gearCard;

    /// <summary>Returns an inactive module, so that its report can be set before it wakes.</summary>
    public UiReportView CreateModule(ModuleType type, SceneObject parent)
    {
        var module = new SceneObject($"{type}", parent, rect: true);
        module.SetActive(false);
        module.Add<VerticalLayout>();
        return s_moduleTemplates[(int)type](module, m_gearCard);
    }
}
