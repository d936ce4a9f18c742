/*
 * Assembles the rig that films a guardian's evolution. Cutscene hangs two pivots, each with one
 * camera, under a root that also carries the animator and the director. The static clip turns the
 * pivots, moves the cameras away, switches from the first camera to the second, and calls the
 * director at its two events. Its tracks find their objects by path, so the clip and Cutscene must
 * use the same names.
 */
using Tarvenor.CityScene.Cameras;
using Tarvenor.CityScene.Stages;
using Tarvenor.WorldMap.Figures;

namespace Tarvenor.Ui.Screens.GuardianStages;

/// <summary>Builds the two cameras of the cutscene and their way around the guardian.</summary>
static class CutsceneParts
{
    const string FIRST = "First cut", SECOND = "Second cut", CAMERA = "Camera";
    /// <summary>In seconds: the length of the clip, the cut between the cameras, and the start of the guardian's animation.</summary>
    const float LENGTH = 4.3f, CUT = 1.9f, STIRS = 0.7f;

    /// <summary>
    /// The moves overlap the cut at 1.9 s: the first pivot turns until 2.3 s and the second starts
    /// at 1.5 s, so neither stands still when the picture changes.
    /// </summary>
    static readonly AnimationClip s_clip = new AnimationClip(GuardianAnimations.EVOLVE, LENGTH)
        .Track<SceneObject>($"{FIRST}/{CAMERA}", Steps((0, 1), (CUT, 0)), static (o, on) => o.SetActive(on > 0.5f))
        .Track<SceneObject>($"{SECOND}/{CAMERA}", Steps((0, 0), (CUT, 1)), static (o, on) => o.SetActive(on > 0.5f))
        .Track<Transform>(FIRST, Curve.EaseInOut(0, 52, CUT + 0.4f, 8), static (t, degrees) => t.LocalAngles = new(0, degrees, 0))
        .Track<Transform>(SECOND, Curve.EaseInOut(CUT - 0.4f, -34, LENGTH, 4), static (t, degrees) => t.LocalAngles = new(0, degrees, 0))
        .Track<Transform>($"{FIRST}/{CAMERA}", Curve.EaseInOut(0, 8, CUT + 0.4f, 9.5f), static (t, away) => t.LocalPosition = new(0, away * 0.09f, away))
        .Track<Transform>($"{SECOND}/{CAMERA}", Curve.EaseInOut(CUT, 10, LENGTH, 13), static (t, away) => t.LocalPosition = new(0, away * 0.24f, away))
        .At<GuardianEvolutionCutsceneDirector>(STIRS, director => director.TriggerGuardianAnimations())
        .At<GuardianEvolutionCutsceneDirector>(LENGTH, director => director.OnCutsceneFinished());

    /// <summary>
    /// Must stay below s_clip: static fields are initialised in textual order, and the controller
    /// would otherwise receive null.
    /// </summary>
    static readonly AnimatorController s_controller = new AnimatorController("Cutscene")
        .Add(GuardianAnimations.IDLE).Add(GuardianAnimations.EVOLVE, s_clip)
        .GoFromAny(GuardianAnimations.IDLE, When.Trigger(GuardianAnimations.IDLE))
        .GoFromAny(GuardianAnimations.EVOLVE, When.Trigger(GuardianAnimations.EVOLVE))
        .GoAtEnd(GuardianAnimations.EVOLVE, GuardianAnimations.IDLE);

    public static GuardianEvolutionCutsceneDirector Cutscene(this GuardianStage stage)
    {
        var rig = new SceneObject("Cutscene", stage.Root);
        var animator = rig.Add<Animator>(a => a.Controller = s_controller);
        CameraLookAt first = Cut(FIRST), second = Cut(SECOND);
        return rig.Add<GuardianEvolutionCutsceneDirector>(d => (d.m_cameraAnimator, d.m_cameraLookAtFirstCut, d.m_cameraLookAtSecondCut) =
            (animator, first, second));

        CameraLookAt Cut(string name)
        {
            const float follows = 12;
            var pivot = new SceneObject(name, rig);
            var camera = stage.AddCutCamera(CAMERA);
            camera.Transform.SetParent(pivot.Transform, keepWorld: false);
            // While either cut camera is active, this keeps the stage's camera and its look-at
            // switched off.
            camera.Add<DisableGuardianCamera>(d => (d.m_guardianCamera, d.m_guardianCameraLookAt) = (stage.Camera, stage.LookAt));
            return camera.Add<CameraLookAt>(l => l.m_dampen = follows);
        }
    }

    /// <summary>
    /// Infinite tangents make each key hold its value until the next one. A camera's track thus
    /// jumps from 0 to 1 at the cut instead of passing through the values between.
    /// </summary>
    static Curve Steps(params (float Time, float Value)[] steps) =>
        new([.. steps.Select(s => new CurveKey(s.Time, s.Value, float.PositiveInfinity, float.PositiveInfinity))]);
}
