using Tarvenor.Core;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.SceneImages;

/// <summary>Finds the object in the 3D scene that the player taps.</summary>
public abstract class ScenePicker : UiView
{
    /// <summary>Presses are timed in whole frames, so on a slow machine an ordinary click lasts longer than a tap may.</summary>
    const float SLOW_CLICK_SECONDS = 1;

    protected DragAndTapHandler m_dragAndTapHandler = null!;

    /// <summary>Converts the position, because the camera's picture may differ in size from the screen.</summary>
    public static Ray CreateRayFromCameraThroughPosition(Camera camera, Vector2 screenPosition) =>
        camera.ScreenPointToRayResolutionInvariant(screenPosition) with { Origin = camera.Transform.Position };

    protected abstract void PickSceneObject(PointerEvent e);

    /// <summary>A double click picks once: its second click would deselect the object again, or hit another one while the camera moves.</summary>
    protected virtual void OnTap(PointerEvent e)
    {
        if (e.Clicks < 2) PickSceneObject(e);
    }

    /// <summary>Called for a press that did not count as a tap.</summary>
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
