/*
 * Declares the callback signatures for a request's failure, exception, overdue state and response,
 * each returning nothing.
 */
namespace Tarvenor.Net;

public delegate void ServerFailureHandler(GatewayRequestFailedData failure);
public delegate void ServerExceptionHandler(object error, string url);
public delegate void ServerWaitingForResponseHandler(GatewayRequestWaitingData waiting);
public delegate void CallbackResponseHandler(object? response);
