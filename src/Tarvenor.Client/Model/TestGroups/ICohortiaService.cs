namespace Tarvenor.Model.TestGroups;

/// <summary>Tests that show some players something else than others.</summary>
public interface ICohortiaService
{
    Promise<Resp.CohortiaTestGroups> UpdateTestDataForUser();
}
