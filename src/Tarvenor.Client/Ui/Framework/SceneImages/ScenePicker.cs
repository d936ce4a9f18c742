using Tarvenor.Core;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.SceneImages;

/// Finds the object in the 3D scene that the player taps.
public abstract class ScenePicker : UiView
{
    /// Presses are timed in whole frames, so on a slow machine an ordinary click lasts longer than a tap may.
    const float SLOW_CLICK_SECONDS = 1;

    protected DragAndTapHandler m_dragAndTapHandler = null!;

    /// Converts the position, because the camera's picture may differ in size from the screen.
    public static Ray CreateRayFromCameraThroughPosition(Camera camera, Vector2 screenPosition) =>
        camera.ScreenPointToRayResolutionInvariant(screenPosition) with { Origin = camera.Transform.Position };

    protected abstract void PickSceneObject(PointerEvent e);

    /// A double click picks once: its second click would deselect the object again, or hit another one while the camera moves.
    protected virtual void OnTap(PointerEvent e)
    {
        if (e.Clicks < 2) PickSceneObject(e);
    }

    /// Called for a press that did not count as a tap.
    protected virtual void OnTapSkipped(PointerEvent e) { }

    protected override void OnWake()
    {
        base.OnWake();
        m_dragAndTapHandler = SceneObject.GetOrAdd<DragAndTapHandler>();
        m_dragAndTapHandler.m_tapDragPriority = TapDragPriority.FavorTapOverDrag;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        m_dragAndTapHandler.m_stillTapTimeSeconds = SLOW_CLICK_SECONDS;
        m_dragAndTapHandler.OnTap += OnTap;
        m_dragAndTapHandler.OnTapSkipped += OnTapSkipped;
    }

    protected override void OnDisabled()
    {
        m_dragAndTapHandler.OnTap -= OnTap;
        m_dragAndTapHandler.OnTapSkipped -= OnTapSkipped;
        base.OnDisabled();
    }
}
