namespace Tarvenor.Engine;

/// <summary>A transition from one state to another, or from any state if `From` is null.</summary>
sealed record AnimatorWay(int? From, int To, bool AtEnd, float FadeSeconds, When[] Conditions);
