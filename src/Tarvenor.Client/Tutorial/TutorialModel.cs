using Tarvenor.Frame;
using Tarvenor.Ui.Data.Definitions;
using static Tarvenor.Proto.Response.TutorialType;

namespace Tarvenor.Tutorial;

/// <summary>How far the player is with the tutorial: the running block and its step, the blocks that wait, and those that are finished.</summary>
public sealed class TutorialModel : TvModel
{
    readonly List<Resp.TutorialBlock> m_pendingBlocks = [];
    /// <summary>Confirmed by the server.</summary>
    readonly HashSet<string> m_finishedBlocks = [];
    /// <summary>Played to the end in this session. An answer that was under way meanwhile may still name such a block as the current one.</summary>
    readonly HashSet<string> m_endedBlocks = [];
    int m_currentStepIndex;
    bool m_initialized;

    [Inject] public IStartupDataProvider StartupDataProvider { get; set; }
    [Inject] public TutorialCurrentBlockChangedSignal TutorialCurrentBlockChangedSignal { get; set; }
    [Inject] public TutorialCurrentStepChangedSignal TutorialCurrentStepChangedSignal { get; set; }
    [Inject] public TutorialModelInitialized TutorialModelInitialized { get; set; }
    [Inject] public TutorialFinishedBlocksChanged TutorialFinishedBlocksChanged { get; set; }
    [Inject] public OnboardingTutorialFinishedSignal OnboardingTutorialFinishedSignal { get; set; }

    /// <summary>The block that runs, or waits until the player is free.</summary>
    public Resp.TutorialBlock? CurrentBlock { get; private set; }

    public bool InOnboardingTutorial => CurrentBlock is { tutorialType: TutorialType_ONBOARDING };
    public bool IsTutorialActive() => CurrentBlock != null;
    public bool IsCurrentBlock(string blockId) => CurrentBlock?.id == blockId;
    /// <summary>True also for blocks that the game data no longer define.</summary>
    public bool BlockIsFinished(string blockId) => m_finishedBlocks.Contains(blockId) || StartupDataProvider.GetTutorialBlock(blockId) == null;
    /// <summary>Also true as long as the server has not confirmed it.</summary>
    public bool WasPlayed(string blockId) => m_endedBlocks.Contains(blockId) || BlockIsFinished(blockId);
    public Resp.TutorialStep? GetCurrentStep() => CurrentBlock?.steps.ElementAtOrDefault(m_currentStepIndex);

    /// <summary>Takes the state from the server at each login; the message is recycled.</summary>
    public void Initialize(Resp.TutorialState? state)
    {
        if (!m_initialized) InitInternal(state);
        else if (state != null) Update(state);
    }

    /// <summary>Takes a later state from the server; the message is recycled.</summary>
    public void Update(Resp.TutorialState state)
    {
        UpdateFinishedBlocks(state.finishedBlocks);
        if (!WasPlayed(state.currentBlockId)) Begin(StartupDataProvider.GetTutorialBlock(state.currentBlockId)!);
        RecycleResponseObject(state);
    }

    /// <summary>Goes on to the next step of the block, or to the next block.</summary>
    public void FinishCurrentStep()
    {
        m_currentStepIndex++;
        if (GetCurrentStep() != null) TutorialCurrentStepChangedSignal.Dispatch();
        else FinishCurrentBlock();
    }

    public void FinishCurrentBlock()
    {
        if (CurrentBlock != null) m_endedBlocks.Add(CurrentBlock.id);
        m_currentStepIndex = 0;
        CurrentBlock = GetNextBlock();
        if (CurrentBlock != null) TutorialCurrentBlockChangedSignal.Dispatch();
    }

    /// <summary>Starts a block out of turn.</summary>
    /// <param name="stepId">Where the block starts. Empty: at its first step, or, if it runs already, at its current one.</param>
    /// <param name="insertCurrentBlock">The running block comes again afterwards, from its first step.</param>
    public void SetCurrentBlockImmediate(string blockId, string stepId, bool insertCurrentBlock)
    {
        if (StartupDataProvider.GetTutorialBlock(blockId) is not { } block) return;
        if (CurrentBlock != null && insertCurrentBlock) m_pendingBlocks.Insert(0, CurrentBlock);
        if (!IsCurrentBlock(blockId)) m_currentStepIndex = 0;
        CurrentBlock = block;
        m_endedBlocks.Remove(blockId);
        int index = stepId == "" ? -1 : block.steps.FindIndex(step => step.id == stepId);
        if (index >= 0) m_currentStepIndex = index;
        TutorialCurrentBlockChangedSignal.Dispatch();
    }

    void InitInternal(Resp.TutorialState? state)
    {
        m_initialized = true;
        if (state != null)
        {
            CurrentBlock = StartupDataProvider.GetTutorialBlock(state.currentBlockId);
            m_finishedBlocks.UnionWith(state.finishedBlocks);
            RecycleResponseObject(state);
        }
        TutorialModelInitialized.Dispatch();
    }

    /// <summary>The list only ever grows, so its length tells whether there is something new.</summary>
    void UpdateFinishedBlocks(List<string> blockIds)
    {
        if (blockIds.Count == m_finishedBlocks.Count) return;
        m_finishedBlocks.UnionWith(blockIds);
        TutorialFinishedBlocksChanged.Dispatch();
    }

    void Begin(Resp.TutorialBlock block)
    {
        if (CurrentBlock == null)
        {
            CurrentBlock = block;
            TutorialCurrentBlockChangedSignal.Dispatch();
        }
        else if (block != CurrentBlock && block.tutorialType != TutorialType_ONBOARDING && !m_pendingBlocks.Contains(block)) m_pendingBlocks.Add(block);
    }

    /// <summary>Blocks of the onboarding follow each other by their order, all others in the order in which they were asked for.</summary>
    Resp.TutorialBlock? GetNextBlock()
    {
        if (GetNextOnboardingBlock() is { } next)
        {
            m_pendingBlocks.Remove(next);
            return next;
        }
        m_pendingBlocks.RemoveAll(block => block == CurrentBlock || WasPlayed(block.id));
        var first = m_pendingBlocks.FirstOrDefault();
        if (first != null) m_pendingBlocks.RemoveAt(0);
        return first;
    }

    Resp.TutorialBlock? GetNextOnboardingBlock()
    {
        var next = CurrentBlock;
        while (next is { tutorialType: TutorialType_ONBOARDING })
        {
            next = StartupDataProvider.GetTutorialBlockId(next.order + 1) is { } nextId ? StartupDataProvider.GetTutorialBlock(nextId) : null;
            if (next is { tutorialType: TutorialType_ONBOARDING } && !BlockIsFinished(next.id)) return next;
            if (next is { tutorialType: not TutorialType_ONBOARDING }) OnboardingTutorialFinishedSignal.Dispatch();
        }
        return null;
    }
}
