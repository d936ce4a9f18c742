/*
 * Hands the flag of a server change to the model: Save adds or replaces it by name, Delete removes
 * it and recycles the object.
 */
using Tarvenor.Model;

namespace Tarvenor.Frame.FeatureFlags;

/// <summary>Takes in a switched feature.</summary>
public sealed class UpdateFeatureFlagModelCommand : ServerChangeCommand
{
    [Inject] public Resp.FeatureFlag FeatureFlag { get; set; }
    [Inject] public FeatureFlagModel FeatureFlagModel { get; set; }

    protected override void Save() => FeatureFlagModel.Update(FeatureFlag);
    protected override void Delete() => FeatureFlagModel.Delete(FeatureFlag);
}
