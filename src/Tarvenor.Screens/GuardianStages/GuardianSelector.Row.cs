/*
 * Manages up to three loaded figures: the selected guardian in the middle and a neighbour on each
 * side. Dragging moves them with the pointer, and OnDragEnd lets them glide back to their resting
 * positions. A finished swipe or a button click only changes the selection; UpdateAssets then
 * swaps the figures once UpdateContent notices the difference. Figures still needed are carried
 * over in their current positions, so the row continues smoothly from wherever the drag left it.
 */
using Tarvenor.CityScene.Guardians;
using Tarvenor.Model.Guardians;

namespace Tarvenor.Ui.Screens.GuardianStages;

/// <summary>The row of figures, which is a ring.</summary>
public sealed partial class GuardianSelector
{
    /// <summary>
    /// Resting positions in the space of the slot, computed when the view is enabled. The selected
    /// figure rests at zero.
    /// </summary>
    Vector3 m_rightNeighborPosition, m_leftNeighborPosition;

    /// <summary>
    /// Expects the selected guardian to be in m_guardians, because the neighbours are found from
    /// its index. GetSelectedGuardian ensures that beforehand.
    /// </summary>
    void UpdateAssets(UniqueGuardianStruct selected)
    {
        UniqueGuardianStruct right = GetRightNeighbor(), left = GetLeftNeighbor();
        if (left == right) left = UniqueGuardianStruct.Null;        // a row of two has one neighbour
        // The old figures are noted before the fields are overwritten, both for reuse and to find
        // those that are left over.
        Guardian3DView?[] before = [m_selectedGuardian, m_rightGuardian, m_leftGuardian];
        m_selectedGuardian = GetView(selected, before, Vector3.Zero, show: true);
        m_rightGuardian = right.IsNull ? null : GetView(right, before, m_rightNeighborPosition, show: false);
        m_leftGuardian = left.IsNull ? null : GetView(left, before, m_leftNeighborPosition, show: false);
        // Compares with all three new fields, since a figure may only have changed its place, for
        // example from right neighbour to selected.
        foreach (var view in before)
            if (view != m_selectedGuardian && view != m_rightGuardian && view != m_leftGuardian) view?.Destroy();
        SelectionModel.SelectedGuardianView = m_stage.Glow.Guardian = m_selectedGuardian;
        m_selectedGuardian.SetAsLookTarget(GuardianCameraTargetType.GuardianInfo);
        // Moves reused figures from where they are to their new places, and hides the neighbours.
        OnDragEnd();
    }

    /// <summary>Reuses figures that the row had before, at their current position.</summary>
    Guardian3DView GetView(UniqueGuardianStruct guardian, Guardian3DView?[] before, Vector3 position, bool show)
    {
        if (Array.Find(before, view => view?.UniqueStruct == guardian) is { } known) return known;
        var view = InjectionBinder.Get<Guardian3DView>();
        view.Init(guardian.m_guardianId, guardian.m_owner, Guardians, m_stage.Slot, keepWorldScale: false, useExtendedCameraTargets: true,
            GuardianGfxManager, m_stage.LookAt, Layers.GuardianView, m_stage.Camera);
        view.SetPosition(position, show, overrideAnimation: true);
        return view;
    }

    UniqueGuardianStruct GetLeftNeighbor() => Neighbor(-1);
    UniqueGuardianStruct GetRightNeighbor() => Neighbor(1);

    /// <summary>
    /// Wraps around at both ends: with three guardians and the first one selected, offset -1 gives
    /// index -1, which becomes 2. A row of fewer than two has no neighbours.
    /// </summary>
    UniqueGuardianStruct Neighbor(int offset)
    {
        if (m_guardians.Count < 2) return UniqueGuardianStruct.Null;
        return m_guardians[Core.MathUtils.Mod(m_guardians.IndexOf(SelectionModel.SelectedGuardian) + offset, m_guardians.Count)];
    }

    /// <summary>
    /// Returns false and lets the figures glide back if an animation is playing or there is no
    /// neighbour.
    /// </summary>
    bool FinishSwipe(UniqueGuardianStruct neighbor)
    {
        if (IsGuardianAnimatorPlaying || neighbor.IsNull)
        {
            OnDragEnd();
            return false;
        }
        SelectionModel.SelectedGuardian = neighbor;
        NotifyDirty();
        return true;
    }

    /// <summary>Moves the figures with the pointer, and adds the next one on the side that becomes free.</summary>
    void OnDrag(Vector2 start, Vector2 pointer, bool toLeft)
    {
        if (IsGuardianAnimatorPlaying) return;
        // The look-at stays off while the figures follow the pointer; OnDragEnd turns it on again.
        m_stage.LookAt.Enabled = false;
        var offset = GetOffset(start, pointer);
        m_selectedGuardian?.SetPosition(offset, show: true, overrideAnimation: true);
        // Dragging left uncovers the right side, so only the right neighbour is shown, and the
        // other way round.
        m_rightGuardian?.SetPosition(m_rightNeighborPosition + offset, show: toLeft, overrideAnimation: true);
        m_leftGuardian?.SetPosition(m_leftNeighborPosition + offset, show: !toLeft, overrideAnimation: true);
    }

    void OnDragEnd()
    {
        m_stage.LookAt.Enabled = true;
        m_selectedGuardian?.SetPositionAnimated(Vector3.Zero, show: true);
        m_rightGuardian?.SetPositionAnimated(m_rightNeighborPosition, show: false);
        m_leftGuardian?.SetPositionAnimated(m_leftNeighborPosition, show: false);
    }

    /// <summary>Converts window pixels to the space of the slot, on the plane through the slot that faces the camera.</summary>
    Vector3 GetOffset(Vector2 start, Vector2 pointer)
    {
        // Both pixels are projected at the slot's depth along the camera's forward axis, so the
        // figure keeps up with the pointer. In a window of 1920 by 1080, pixel (960, 540) becomes
        // viewport point (0.5, 0.5). Y is dropped, which keeps the figures at their height.
        var camera = m_stage.Camera;
        var window = new Vector2(Screen.Width, Screen.Height);
        float distance = Vector3.Dot(m_stage.Slot.Position - camera.Transform.Position, camera.Transform.Forward);
        return m_stage.Slot.ToLocal(At(pointer)) with { Y = 0 } - m_stage.Slot.ToLocal(At(start)) with { Y = 0 };

        Vector3 At(Vector2 pixel) => camera.FromViewport(new(pixel / window, distance));
    }

    /// <summary>
    /// Needs m_stage, so the view must have been enabled once. The glow and the selection model are
    /// cleared too, so they don't hold on to destroyed figures.
    /// </summary>
    void DropAll()
    {
        foreach (var view in new[] { m_selectedGuardian, m_rightGuardian, m_leftGuardian }) view?.Destroy();
        m_selectedGuardian = m_rightGuardian = m_leftGuardian = m_stage.Glow.Guardian = null;
        SelectionModel.SelectedGuardianView = null;
    }
}
