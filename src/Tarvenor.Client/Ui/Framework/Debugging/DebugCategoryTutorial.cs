/*
 * Dispatches one signal per button and leaves the effect to the listeners. Both signals must be
 * injected before Build, which binds to their Dispatch methods at once.
 */
using Tarvenor.Tutorial;

namespace Tarvenor.Ui.Framework.Debugging;

/// <summary>Lets a developer get past a step of the tutorial.</summary>
public sealed class DebugCategoryTutorial() : DebugCategory("Tutorial")
{
    [Inject] public TrackTutorialStepFailedSignal StepFailed { get; set; }
    [Inject] public TutorialSkipBlockSignal SkipBlock { get; set; }

    public override DebugCategoryType Category => DebugCategoryType.Tutorial;

    public override void Build(SceneObject column) =>
        AddButtons(column, ("Fail current step", StepFailed.Dispatch), ("Skip current block", SkipBlock.Dispatch));
}
