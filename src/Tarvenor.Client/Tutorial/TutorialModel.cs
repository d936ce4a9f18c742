using Tarvenor.Frame;

namespace Tarvenor.Tutorial;

// STAND-IN(tutorial): nothing plays the blocks.
/// How far the player is with the tutorial. Nothing plays its blocks yet.
public sealed class TutorialModel : TvModel
{
    readonly HashSet<string> m_finishedBlocks = [];

    public bool IsTutorialActive() => false;
    public bool BlockIsFinished(string blockId) => m_finishedBlocks.Contains(blockId);

    public void Initialize(Resp.TutorialState? state) => m_finishedBlocks.UnionWith(state?.finishedBlocks ?? []);
}
