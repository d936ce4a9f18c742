namespace Tarvenor.Engine;

/// A notification that is due at a certain time. Its user data is for whoever scheduled it.
public sealed record Reminder(int Id, DateTimeOffset DueAt, string Title, string Text, Dictionary<string, string> UserData);
