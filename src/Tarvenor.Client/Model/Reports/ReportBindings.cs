namespace Tarvenor.Model.Reports;

/// Reports of battles, spies and marches.
public sealed class ReportBindings : IComponentMapping;
