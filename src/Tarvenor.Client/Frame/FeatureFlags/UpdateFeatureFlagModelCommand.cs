using Tarvenor.Net;

namespace Tarvenor.Frame.FeatureFlags;

/// Takes in a switched feature.
public sealed class UpdateFeatureFlagModelCommand : Command
{
    [Inject] public Resp.FeatureFlag FeatureFlag { get; set; }
    [Inject] public ServerActionType ActionType { get; set; }
    [Inject] public FeatureFlagModel FeatureFlagModel { get; set; }

    public override void Execute()
    {
        if (ActionType == ServerActionType.SAVE) FeatureFlagModel.Update(FeatureFlag);
        else FeatureFlagModel.Delete(FeatureFlag);
    }
}
