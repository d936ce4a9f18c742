namespace Tarvenor.Ui.Data.Players;

/// Who is logged in.
public interface ILoginModelDataProvider
{
    /// Empty before a login.
    string GetUserName();
}
