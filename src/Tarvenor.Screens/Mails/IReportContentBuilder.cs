namespace Tarvenor.Ui.Screens.Mails;

/// Builds the content of reports. The report dialog finds the class that implements this interface.
public interface IReportContentBuilder
{
    /// <param name="room">A column below the report's head. It is as high as the panel allows, and does not scroll.</param>
    ReportContent Build(SceneObject room);
}
