namespace Tarvenor.Server.Services.Events;

/// A part of a run in which certain deeds earn points.
/// <param name="StageId">Names the definition.</param>
public sealed record EventStage(long Id, string StageId, long StartAt, long EndAt);
