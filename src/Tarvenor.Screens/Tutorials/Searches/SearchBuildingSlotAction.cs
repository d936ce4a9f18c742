/*
 * Settles the slot number in Prepare, scrolls to that slot once, and returns the building there as
 * the found element.
 */
using Tarvenor.CityScene.Cameras;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Hud.Slots;

namespace Tarvenor.Ui.Screens.Tutorials.Searches;

/// <summary>Moves the camera to a building slot. A negative number selects the first empty one.</summary>
public sealed class SearchBuildingSlotAction : SearchingAction
{
    int m_slot;
    bool m_hasScrolled;

    [Inject] public IBuildingDataProvider BuildingDataProvider { get; set; }
    [Inject] public UiScrollToBuildingSlotSignal ScrollToBuildingSlotSignal { get; set; }
    [Inject] public BuildingSlotModel BuildingSlotModel { get; set; }

    /// <summary>
    /// Parameter 1 is passed to the scroll signal here, so the angle moves to position 2.
    /// </summary>
    protected override int AngleParameter => 2;

    protected override void Prepare(Resp.TutorialAction action)
    {
        m_hasScrolled = false;
        m_slot = action.Number(0);
        // For example, -1 is replaced by the first empty slot, while 0 and 7 stay as they are.
        if (m_slot < 0) m_slot = BuildingDataProvider.GetFirstEmptySlot(UiBuildingType.Invalid);
    }

    protected override SceneObject? SearchElement(TutorialView view, Resp.TutorialAction action)
    {
        if (!m_hasScrolled)
        {
            // Without a camera the flag stays false, so the next frame tries to scroll again.
            if (!CameraOrbital.Instance.Exists()) return null;
            ScrollToBuildingSlotSignal.Dispatch(m_slot, action.FractionOrZero(1), false, UiScrollToSlotAction.None);
            m_hasScrolled = true;
        }
        // During a scene transition the result is null, so the building is only reported once that
        // is over.
        return ApplicationModel.InSceneTransition ? null : BuildingSlotModel.GetBuilding(m_slot)?.SceneObject;
    }
}
