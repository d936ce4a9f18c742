using Tarvenor.Services.Trackers;

namespace Tarvenor.Tutorial;

/// <summary>Records that a step of the tutorial did not find what it points at.</summary>
public sealed class TrackTutorialStepFailedCommand : Command
{
    [Inject] public TutorialModel TutorialModel { get; set; }

    public override void Execute()
    {
        if (TutorialModel.CurrentBlock is not { } block || TutorialModel.GetCurrentStep() is not { } step) return;
        ErrorTracking.LogFormat("Tutorial step {0} of block {1} failed", step.id, block.id);
        LuminaAnswers.LogTutorialStepFailed(block.id, step.id);
    }
}
