using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Outside;

/// Nobody is part of an experiment.
[GameService("cohortia")]
sealed class CohortiaService
{
    [Method("group")]
    Answer Groups() => new Resp.CohortiaTestGroups();
}
