using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Outside;

/// <summary>Handles the requests for test groups. This server has none.</summary>
[GameService("cohortia")]
sealed class CohortiaService
{
    [Method("group")]
    Answer Groups() => new Resp.CohortiaTestGroups();
}
