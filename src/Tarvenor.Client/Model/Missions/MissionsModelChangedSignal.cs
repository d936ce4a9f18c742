namespace Tarvenor.Model.Missions;

/// <summary>The missions changed.</summary>
public sealed class MissionsModelChangedSignal : Signal;
