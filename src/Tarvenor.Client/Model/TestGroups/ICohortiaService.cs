namespace Tarvenor.Model.TestGroups;

/// Tests that show some players something else than others.
public interface ICohortiaService
{
    Promise<Resp.CohortiaTestGroups> UpdateTestDataForUser();
}
