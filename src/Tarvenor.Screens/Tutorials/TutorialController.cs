using Tarvenor.Frame.Application;
using Tarvenor.Frame.Logouts;
using Tarvenor.Frame.Orders;
using Tarvenor.Model.Notifications;
using Tarvenor.Services.Trackers;
using Tarvenor.Tutorial;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Tutorials;

/// <summary>Runs the tutorial: starts each step of the current block, reports its completion to the server, and continues with the next one.</summary>
public sealed partial class TutorialController : UiMediator<TutorialController, TutorialView>
{
    /// <summary>Changes when a step starts or ends. Coroutines and callbacks of a step compare it to detect that their step is over.</summary>
    int m_stepNumber;
    bool m_isStepRunning, m_isStepDue, m_isViewReady;

    [Inject] public ITutorialService TutorialService { get; set; }
    [Inject] public TutorialModel TutorialModel { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public NotificationsManager NotificationsManager { get; set; }
    [Inject] public TutorialTriggers Triggers { get; set; }
    [Inject] public TutorialHuntRestart HuntRestart { get; set; }
    [Inject] public TutorialViewIsReadySignal TutorialViewIsReadySignal { get; set; }
    [Inject] public TutorialModelInitialized TutorialModelInitialized { get; set; }
    [Inject] public TutorialCurrentBlockChangedSignal TutorialCurrentBlockChangedSignal { get; set; }
    [Inject] public TutorialCurrentStepChangedSignal TutorialCurrentStepChangedSignal { get; set; }
    [Inject] public TutorialStepCompletedSignal TutorialStepCompletedSignal { get; set; }
    [Inject] public TutorialStepFinishedSignal TutorialStepFinishedSignal { get; set; }
    [Inject] public TutorialActionSignal TutorialActionSignal { get; set; }
    [Inject] public TutorialSkipBlockSignal TutorialSkipBlockSignal { get; set; }
    [Inject] public TrackTutorialStepFailedSignal TrackTutorialStepFailedSignal { get; set; }
    [Inject] public TutorialShowLocksAndChestSignal TutorialShowLocksAndChestSignal { get; set; }
    [Inject] public TutorialStepActiveSignal TutorialStepActiveSignal { get; set; }
    [Inject] public UiTutorialActiveSignal UiTutorialActiveSignal { get; set; }
    [Inject] public OnboardingTutorialFinishedSignal OnboardingTutorialFinishedSignal { get; set; }
    [Inject] public FinishFreeFinishableTasksSignal FinishFreeFinishableTasksSignal { get; set; }
    [Inject] public OrderSender Orders { get; set; }
    [Inject] public SessionEnd SessionEnd { get; set; }
    [Inject] public SceneSwitchedSignal SceneSwitchedSignal { get; set; }

    /// <summary>This block is about gear in an overlay that does not reopen after a restart of the game.</summary>
    bool CheckBlockSkip =>
        TutorialModel.GetCurrentStep()?.id == TutorialStepNames.GEAR_CLAIM_WELCOME && UiView.OverlayStack?.IsOpen(OverlayType.Unboxing) != true;

    /// <summary>The player may leave the army setup without sending anybody.</summary>
    bool IsNobodyToWatch =>
        TutorialModel.GetCurrentStep()?.id == TutorialStepNames.HUNT_WATCH && UiView.Data.ExtendedMarchDataProvider.GetCurrentLimitRelevantMarchesCount() == 0;

    /// <summary>False also while the loading screen replaces this one: what began then would end unseen.</summary>
    bool IsSeen => View.IsActiveAndEnabled && View.GetInParents<UiOpenCloseAnimator>() is not { IsOpen: false };

    public override void OnRegister()
    {
        base.OnRegister();
        TutorialViewIsReadySignal.AddOnce(WaitForTutorialView);
        TutorialModelInitialized.AddListener(StartCurrentBlock);
        TutorialCurrentBlockChangedSignal.AddListener(OnCurrentBlockChanged);
        TutorialCurrentStepChangedSignal.AddListener(StartNextStep);
        TutorialStepFinishedSignal.AddListener(OnStepFinished);
        TutorialSkipBlockSignal.AddListener(OnSkipBlock);
        TrackTutorialStepFailedSignal.AddListener(OnStepFailed);
        OnboardingTutorialFinishedSignal.AddListener(NotificationsManager.EnableService);
        Orders.Lost += OnOrderLost;
        Triggers.Add();
        HuntRestart.Add(View);
    }

    public override void OnRemove()
    {
        HuntRestart.Remove();
        Triggers.Remove();
        StopWaitingForRequirements();
        TutorialViewIsReadySignal.RemoveListener(WaitForTutorialView);
        TutorialModelInitialized.RemoveListener(StartCurrentBlock);
        TutorialCurrentBlockChangedSignal.RemoveListener(OnCurrentBlockChanged);
        TutorialCurrentStepChangedSignal.RemoveListener(StartNextStep);
        TutorialStepFinishedSignal.RemoveListener(OnStepFinished);
        TutorialSkipBlockSignal.RemoveListener(OnSkipBlock);
        TrackTutorialStepFailedSignal.RemoveListener(OnStepFailed);
        OnboardingTutorialFinishedSignal.RemoveListener(NotificationsManager.EnableService);
        Orders.Lost -= OnOrderLost;
        base.OnRemove();
    }

    void WaitForTutorialView()
    {
        m_isViewReady = true;
        StartCurrentBlock();
    }

    /// <summary>The view exists before the login. The block of the last session starts once both the view and the player's data are there.</summary>
    void StartCurrentBlock()
    {
        if (m_isViewReady && TutorialModel.CurrentBlock != null) StartBlock();
    }

    void StartBlock()
    {
        StopWaitingForRequirements();
        if (TutorialModel.CurrentBlock is not { } block) return;
        if (TutorialModel.InOnboardingTutorial) FinishFreeFinishableTasksSignal.Dispatch();
        if (TutorialModel.BlockIsFinished(block.id) || CheckBlockSkip) FinishBlock();
        else StartNextStep();
    }

    /// <summary>Ends the block without a report to the server.</summary>
    void FinishBlock()
    {
        TutorialModel.FinishCurrentBlock();
        if (TutorialModel.CurrentBlock == null) UiTutorialActiveSignal.Dispatch(true);
    }

    void StartNextStep()
    {
        m_isStepDue = ApplicationModel.InSceneTransition || ApplicationModel.IsBeforeFirstScene || !IsSeen || IsHuntWatched();
        if (m_isStepDue) return;        // `OnFrame` starts it once the player sees the new scene instead of a loading screen, or has seen his first hunt
        AbandonStep();
        if (TutorialModel.GetCurrentStep() is not { } step)
        {
            if (TutorialModel.CurrentBlock != null) FinishBlock();
            return;
        }
        if (IsNobodyToWatch)
        {
            TutorialStepCompletedSignal.Dispatch();
            return;
        }
        int number = ++m_stepNumber;
        m_isStepRunning = true;
        TutorialShowLocksAndChestSignal.Dispatch(false);
        UiTutorialActiveSignal.Dispatch(false);
        TutorialStepActiveSignal.Dispatch(true);
        foreach (var action in step.systemActions)
        {
            TutorialActionSignal.Dispatch(action);
            if (m_stepNumber != number) return;         // the action has completed the step
        }
        if (step.userAction != null) TutorialActionSignal.Dispatch(step.userAction);
        else TutorialStepCompletedSignal.Dispatch();
    }

    /// <summary>Called when another block or another step replaces the running one.</summary>
    void AbandonStep()
    {
        if (!m_isStepRunning) return;
        View.EndActions();
        EndStep();
    }

    void EndStep()
    {
        m_stepNumber++;
        m_isStepRunning = false;
        TutorialShowLocksAndChestSignal.Dispatch(true);
        UiTutorialActiveSignal.Dispatch(true);
        TutorialStepActiveSignal.Dispatch(false);
    }

    /// <summary>Does not wait for the answer, which only updates the model.</summary>
    void OnStepFinished()
    {
        EndStep();
        if (TutorialModel.GetCurrentStep() is not { } step) return;
        string blockId = TutorialModel.CurrentBlock!.id;
        LuminaAnswers.LogTutorialStepFinished(blockId, step.id);
        ErrorTracking.LogFormat("Finished tutorial block {0}, step {1}", blockId, step.id);
        TutorialService.StepFinished(step.id);
        TutorialModel.FinishCurrentStep();
    }

    /// <summary>The next steps of the onboarding build on what the player has ordered, so the block is started again after a new login.</summary>
    void OnOrderLost()
    {
        if (TutorialModel.InOnboardingTutorial) SessionEnd.GiveUp("an order of the onboarding got lost");
    }
}
