/*
 * Passes the received groups to CohortiaModel.Update, which replaces the stored ones and recycles
 * the response.
 */
namespace Tarvenor.Model.TestGroups;

/// <summary>Stores the player's test groups.</summary>
public sealed class UpdateCohortiaModelCommand : Command
{
    [Inject] public Resp.CohortiaTestGroups TestGroups { get; set; }
    [Inject] public CohortiaModel CohortiaModel { get; set; }

    public override void Execute() => CohortiaModel.Update(TestGroups);
}
