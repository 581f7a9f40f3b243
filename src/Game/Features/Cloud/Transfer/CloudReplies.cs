namespace MainGame;

// The results in the server's replies about copies and uploads. The names are those of its text.

internal sealed record FBLoginRequest(string? loginid, string? token);

internal sealed record FBUploadsRequest(string? presigned_url, string? download_url);

/// <param name="download_url">Empty when the account has no copy.</param>
internal sealed record FBDownloadRequest(string? download_url);

internal sealed record UploadPreRequest(string? user, string? url);

internal sealed record UploadOKRequest(string? user, string? url, long time);

internal sealed record DownLoadRequest(string? user, string? url, long time);
