using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Screens.Tutorials;

/// <summary>Handles steps that do not find their element, so that the player is never stuck behind blocked input.</summary>
public sealed partial class TutorialController
{
    enum Remedy { LetThePlayerMove, RestartBlock, LetThePlayerMoveAgain, SkipBlock }

    /// <summary>In seconds. Longer than any search waits, and than a step should make the player watch.</summary>
    const float LONGEST_BLOCK_SECONDS = 10;

    Remedy m_nextRemedy;
    string m_failingBlock = "";
    double m_lastFailure;
    float m_blockedSeconds;

    /// <summary>True while nothing can be clicked and no click ends the step.</summary>
    bool IsEverythingBlocked => m_isStepRunning && View.m_clickCatcher is { IsActiveAndEnabled: true, IsHighlighting: false }
        && !View.m_touchNotifier.IsActiveAndEnabled && UiSceneLoader.LoadingCount == 0;

    protected override void OnFrame()
    {
        if (m_isStepDue) StartNextStep();
        m_blockedSeconds = IsEverythingBlocked ? m_blockedSeconds + Time.Delta : 0;
        if (m_blockedSeconds < LONGEST_BLOCK_SECONDS) return;
        m_blockedSeconds = 0;
        OnStepFailed();
    }

    /// <summary>Each search of the step raises this signal every five seconds.</summary>
    void OnStepFailed()
    {
        if (TutorialModel.CurrentBlock is not { } block || Time.Now < m_lastFailure + 1) return;
        m_lastFailure = Time.Now;
        if (m_failingBlock != block.id) (m_failingBlock, m_nextRemedy) = (block.id, Remedy.LetThePlayerMove);
        switch (m_nextRemedy++)
        {
            case Remedy.LetThePlayerMove or Remedy.LetThePlayerMoveAgain: View.m_clickCatcher.Disable(); break;
            case Remedy.RestartBlock: RestartBlock(block); break;
            default: OnSkipBlock(); break;
        }
    }

    /// <summary>The first step starts from the city or the map, not from a dialog.</summary>
    void RestartBlock(Resp.TutorialBlock block)
    {
        AbandonStep();
        TutorialView.DialogManager?.CloseAll(immediate: false);
        TutorialModel.SetCurrentBlockImmediate(block.id, block.steps[0].id, insertCurrentBlock: false);
    }

    /// <summary>Completes all remaining steps, so that each of them is reported to the server.</summary>
    void OnSkipBlock()
    {
        var block = TutorialModel.CurrentBlock;
        for (int left = block?.steps.Count ?? 0; left > 0 && TutorialModel.CurrentBlock == block; left--) TutorialStepCompletedSignal.Dispatch();
        if (block != null && TutorialModel.CurrentBlock == block && TutorialModel.GetCurrentStep() == null) FinishBlock();
    }
}
