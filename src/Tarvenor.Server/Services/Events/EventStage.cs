namespace Tarvenor.Server.Services.Events;

/// <summary>A stage of a run, in which certain actions earn points.</summary>
/// <param name="StageId">The id of the definition.</param>
public sealed record EventStage(long Id, string StageId, long StartAt, long EndAt);
