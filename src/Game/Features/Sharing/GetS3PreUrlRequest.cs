namespace MainGame;

/// <summary>Where a shared picture may be put, and where others would find it.</summary>
public sealed record GetS3PreUrlRequest(string? presigned_url, string? download_url, string? content_type);
