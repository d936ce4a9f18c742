/*
 * Position, rotation and visibility are stored in fields first and applied to the model if there
 * is one, so calls made before loading take effect when the figure is assembled. An animated move
 * is a coroutine that drives one shared filter from 0 to 1 and uses it as the share of the way
 * covered. Every new animated move therefore stops the running one first.
 */
using System.Collections;
using Tarvenor.Core;

namespace Tarvenor.CityScene.Guardians;

/// Where the figure stands, and how the stage's camera looks at it.
public sealed partial class Guardian3DView
{
    /// <summary>
    /// The last two are shares of the way: the move ends at 0.999, and the camera follows the
    /// figure again above 0.8.
    /// </summary>
    const float MOVE_SPEED = 0.1f, ARRIVED = 0.999f, LOOK_FROM = 0.8f;

    readonly LowPassFilter m_interpolator = new(MOVE_SPEED, 0);
    Vector3 m_spawnPosition;
    Quaternion m_spawnRotation = Maths.FromAngles(new(0, GuardianFraming.TURN, 0));
    /// <summary>
    /// False until a caller asks for the figure, so a model assembled before that stays hidden.
    /// </summary>
    bool m_showOnSpawn;
    Routine? m_moveAnimation;
    GuardianCameraTargetType m_targetType = GuardianCameraTargetType.Invalid;

    public void SetActive(bool active)
    {
        m_showOnSpawn = active;
        if (IsComplete) Model!.SetActive(active);
    }

    /// <param name="overrideAnimation">True stops a running animated move.</param>
    public void SetPosition(Vector3 position, bool show, bool overrideAnimation)
    {
        (m_spawnPosition, m_showOnSpawn) = (position, show);
        // If the move is not stopped, its next step writes its own position over the one set here.
        if (overrideAnimation) StopMove();
        Place(position, show);
    }

    public void SetPositionAnimated(Vector3 position, bool show)
    {
        (m_spawnPosition, m_showOnSpawn) = (position, show);
        StopMove();
        // Without a model there is nothing to move, and the figure will appear directly at
        // m_spawnPosition.
        if (Model != null) m_moveAnimation = RoutineRunner.StartCoroutine(AnimateTowards(position, show));
    }

    public void SetRotation(Quaternion rotation)
    {
        m_spawnRotation = rotation;
        Model?.Transform.LocalRotation = rotation;
    }

    /// Ignored unless this guardian is selected.
    public void SetAsLookTarget(GuardianCameraTargetType targetType)
    {
        m_targetType = targetType;
        AimCamera(targetType);
    }

    void AimCamera(GuardianCameraTargetType targetType)
    {
        if (m_cameraLookAt == null || !IsSelected || Model?.GetInChildren<GuardianCameraTarget>(inactive: true) is not { } target) return;
        if (m_useExtendedCameraTargets) target.Apply(m_cameraLookAt, (int)targetType, m_camera);
        else target.Apply(m_cameraLookAt);
    }

    /// Moves the figure smoothly. The camera looks at it again on the last part of the way.
    IEnumerator AnimateTowards(Vector3 target, bool show)
    {
        var start = Model!.Transform.LocalPosition;
        m_interpolator.Set(0);
        m_interpolator.TargetValue = 1;
        // The model can vanish between two frames, so it is looked up again before each step.
        while (m_interpolator.CurrentValue < ARRIVED && Model != null)
        {
            float way = m_interpolator.Process();
            m_cameraLookAt?.Enabled = way > LOOK_FROM;
            // From x = 2 to x = 12, a share of 0.5 gives 7. The figure is shown during the move
            // even if it is to be hidden at the end.
            Place(Vector3.Lerp(start, target, way), show: true);
            yield return null;
        }
        if (!show) Model?.SetActive(false);
        m_moveAnimation = null;
    }

    void Place(Vector3 position, bool show)
    {
        if (Model is not { } model) return;
        model.Transform.LocalPosition = position;
        // An incomplete figure stays hidden here, and the assembly later shows it according to
        // m_showOnSpawn.
        model.SetActive(show && IsComplete);
    }

    void StopMove()
    {
        if (m_moveAnimation != null) Routines.StopCoroutine(m_moveAnimation);
        m_moveAnimation = null;
    }
}
