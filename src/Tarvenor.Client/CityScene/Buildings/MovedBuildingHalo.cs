/*
 * Follows the steps of a move and keeps the halo on at most one building, remembered in m_marked
 * so that a later step can clear it.
 */
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.CityScene.Buildings;

/// <summary>Highlights the building that is being moved.</summary>
public sealed class MovedBuildingHalo : UiView
{
    Building? m_marked;

    [Inject] public UiMoveStepChangedSignal StepChanged { get; set; }

    public override void PostConstruct()
    {
        base.PostConstruct();
        StepChanged.AddListener(OnStepChanged);
    }

    protected override void PreDestruct() => StepChanged.RemoveListener(OnStepChanged);

    void OnStepChanged(UiMoveStep step)
    {
        // These steps leave the halo as it is; others clear it, and ChoosePlace then marks the
        // selected building.
        if (step is UiMoveStep.Fixed or UiMoveStep.Misplaced) return;
        if (m_marked.Exists()) m_marked!.HasHalo = false;
        m_marked = step == UiMoveStep.ChoosePlace ? SelectionModel.Scenode?.GetInParents<Building>() : null;
        m_marked?.HasHalo = true;
    }
}
