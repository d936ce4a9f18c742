namespace Tarvenor.Engine;

/// <summary>A notification that is scheduled for a certain time. The user data is for the code that has scheduled it.</summary>
public sealed record Reminder(int Id, DateTimeOffset DueAt, string Title, string Text, Dictionary<string, string> UserData);
