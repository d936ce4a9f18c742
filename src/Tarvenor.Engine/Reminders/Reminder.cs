namespace Tarvenor.Engine;

/// A notification that is scheduled for a certain time. The user data is for the code that has scheduled it.
public sealed record Reminder(int Id, DateTimeOffset DueAt, string Title, string Text, Dictionary<string, string> UserData);
