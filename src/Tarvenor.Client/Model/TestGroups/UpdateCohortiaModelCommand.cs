namespace Tarvenor.Model.TestGroups;

/// Stores the player's test groups.
public sealed class UpdateCohortiaModelCommand : Command
{
    [Inject] public Resp.CohortiaTestGroups TestGroups { get; set; }
    [Inject] public CohortiaModel CohortiaModel { get; set; }

    public override void Execute() => CohortiaModel.Update(TestGroups);
}
