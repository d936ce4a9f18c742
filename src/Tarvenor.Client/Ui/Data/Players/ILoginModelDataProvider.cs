namespace Tarvenor.Ui.Data.Players;

/// <summary>Who is logged in.</summary>
public interface ILoginModelDataProvider
{
    /// <summary>Empty before a login.</summary>
    string GetUserName();
}
