/*
 * Turns a swipe or a direct choice into a slide of two figures. FinishSwipe stores the target and
 * lets UpdateGuardianView exchange the views, which leads to OnDragEnd; a refused target goes to
 * OnDragEnd directly. OnDragEnd takes the direction from SortGuardian and starts one tween for the
 * incoming figure and one for the outgoing. The views and the guardian list are shared with the
 * rest of the class, and the neighbor positions must be calculated before a figure is spawned.
 */
using Tarvenor.Core;
using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Widgets.Tweens;

namespace Tarvenor.Ui.Screens.GuardianStages;

/// <summary>Swiping between guardians. The row is a ring: the first one follows the last one.</summary>
public sealed partial class Guardian3dSceneSelector
{
    /// <summary>
    /// The part of the slide after which the camera may look at the incoming figure again. Before
    /// that it would turn after the figure towards the edge of the screen.
    /// </summary>
    const float LOOK_FROM = 0.7f;

    readonly UiTweenRunner m_slideInRunner = new(), m_slideOutRunner = new();
    Vector3 m_rightNeighborPosition, m_leftNeighborPosition;

    [Authored] public UiFloatTween m_slideInTween, m_slideOutTween;

    /// <summary>Returns the positions one screen width to the left and to the right of the stage.</summary>
    internal static (Vector3 Left, Vector3 Right) GetNeighborPositions(Camera camera, Transform slot)
    {
        float distance = Vector3.Distance(camera.Transform.Position, slot.Position);
        return (At(-1), At(2));

        // The viewport spans 0 to 1, so -1 and 2 lie one full width beyond its edges. The result
        // is local to the slot, whose origin is the resting place, and Y = 0 keeps the slide
        // level.
        Vector3 At(float x) => slot.ToLocal(camera.FromViewport(new(x, 0.5f, distance))) with { Y = 0 };
    }

    void CalculateGuardianSlotPositions() => (m_leftNeighborPosition, m_rightNeighborPosition) = GetNeighborPositions(m_camera, m_guardianModelSlot);

    void OnSwipeLeft() => OnSwipe(1);
    void OnSwipeRight() => OnSwipe(-1);

    void OnSwipe(int offset)
    {
        if (m_selectedGuardianView == null) return;
        // Set before FinishSwipe because SortGuardian reads it to recognise a step across the end
        // of the ring.
        m_isSwiping = true;
        FinishSwipe(GetGuardianWithRelativeIndexOffset(offset));
        GuardianGearBreakAnimationsSignal.Dispatch();
    }

    UniqueGuardianStruct GetGuardianWithRelativeIndexOffset(int offset)
    {
        if (m_guardians.Count == 0) return UniqueGuardianStruct.Null;
        // With five guardians, a step of 1 from index 4 gives 5 mod 5 = 0. With a single one the
        // step leads back to itself, which is reported as Null.
        int from = m_guardians.IndexOf(SelectionModel.SelectedGuardian), to = MathUtils.Mod(from + offset, m_guardians.Count);
        return to == from ? UniqueGuardianStruct.Null : m_guardians[to];
    }

    /// <summary>While a guardian evolves, or if there is no other one, the same guardian slides in again.</summary>
    void FinishSwipe(UniqueGuardianStruct target)
    {
        if (IsGuardianAnimatorPlaying || target.IsNull)
        {
            OnDragEnd();
            return;
        }
        SelectionModel.SelectedGuardian = target;
        UpdateGuardianView();
    }

    /// <summary>Slides the selected guardian in, and the one before it out to the other side.</summary>
    void OnDragEnd()
    {
        m_cameraLookAt.Enabled = true;
        // Ask for the direction before m_isSwiping is cleared, or a swipe from the last guardian
        // to the first would slide the wrong way.
        bool backward = SortGuardian() < 1;
        m_isSwiping = false;
        Vector3 from = backward ? m_leftNeighborPosition : m_rightNeighborPosition, to = backward ? m_rightNeighborPosition : m_leftNeighborPosition;
        // The callbacks read the view fields at every step, while from and to are fixed for the
        // whole slide.
        m_slideInTween.Callback = way => OnTweenChanged(m_selectedGuardianView, from, Vector3.Zero, way, isIncoming: true);
        m_slideOutTween.Callback = way => OnTweenChanged(m_previouslySelectedGuardianView, Vector3.Zero, to, way, isIncoming: false);
        m_slideInRunner.StartTween(m_slideInTween, reversed: false, reset: true);
        m_slideOutRunner.StartTween(m_slideOutTween, reversed: false, reset: true);
    }

    /// <summary>Returns a positive number if the selected guardian comes after the previous one.</summary>
    int SortGuardian()
    {
        if (m_selectedGuardianView == null || m_previouslySelectedGuardianView == null) return 1;
        int selected = m_guardians.IndexOf(m_selectedGuardianView.UniqueStruct), previous = m_guardians.IndexOf(m_previouslySelectedGuardianView.UniqueStruct);
        int last = m_guardians.Count - 1;
        // With five guardians, swiping from index 4 to 0 would give -4 and look like a step back,
        // so it counts as 1. A ring of two is left out, because there both swipes lead to the same
        // neighbor and the list order decides.
        if (m_isSwiping && last > 1 && (selected, previous) == (0, last)) return 1;
        if (m_isSwiping && last > 1 && (selected, previous) == (last, 0)) return -1;
        return selected - previous;
    }

    void OnTweenChanged(CityScene.Guardians.Guardian3DView? view, Vector3 from, Vector3 to, float way, bool isIncoming)
    {
        if (isIncoming) m_cameraLookAt.Enabled = way > LOOK_FROM;
        view?.SetPosition(Vector3.Lerp(from, to, way), show: true, overrideAnimation: true);
    }

    /// <summary>
    /// Runs for the outgoing slide only. The figure is hidden but stays loaded, so that
    /// UpdateAssets can bring it back.
    /// </summary>
    void OnTweenCompleted(UiTweenRunner runner) => m_previouslySelectedGuardianView?.SetActive(false);

    void StopSlides()
    {
        m_slideInRunner.StopTween();
        m_slideOutRunner.StopTween();
        // Without their callbacks the tweens can no longer reach views that are about to be
        // destroyed. The look-at is switched on again because a slide stopped early may have left
        // it off.
        m_slideInTween.Callback = m_slideOutTween.Callback = null;
        m_cameraLookAt.Enabled = true;
    }
}
